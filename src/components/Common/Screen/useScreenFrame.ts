import { useContext, useEffect } from 'react';
import { logScreen } from '@/platform/crashLog';
import { telemetryContext } from '@/telemetry';

export interface ScreenFrame {
  /** Where the screen's code lives, as crash reports name it. */
  source: string;
  /** The name under which the page is timed. */
  page?: string;
  /** Whether showing the page is an event of its own. */
  visited?: boolean;
}

/** What every screen owes to crash reports and usage statistics. `shown` is false while another covers it. */
export const useScreenFrame = ({ source, page, visited }: ScreenFrame, shown = true): void => {
  const telemetry = useContext(telemetryContext);

  useEffect(() => logScreen(source), [source]);

  useEffect(() => {
    if (page && visited) telemetry.trackEvent({ name: `${page} visited` });
  }, [telemetry, page, visited]);

  useEffect(() => {
    if (!page || !shown) return undefined;
    telemetry.startTrackPage(page);
    return () => telemetry.stopTrackPage(page);
  }, [telemetry, page, shown]);
};
