import { createContext, use, useEffect } from 'react';
import { logScreen } from '@/platform/crashLog';
import { telemetryContext } from '@/telemetry';

export interface ScreenFrame {
  /** Its name in crash reports: the file that holds it, without the ending. */
  source: string;
  /** The name under which the page is timed. */
  page?: string;
  /** Whether showing the page is an event of its own. */
  visited?: boolean;
  /** The name of that event, where it isn't made from the page's. */
  event?: string;
}

/** Whether the scene around a screen is in sight, or another covers it. */
export const ShownContext = createContext(true);

/** What every screen owes to crash reports and usage statistics; time under another scene isn't counted. */
export const useScreenFrame = ({ source, page, visited, event }: ScreenFrame): void => {
  const telemetry = use(telemetryContext);
  const shown = use(ShownContext);
  const name = event ?? (page && visited ? `${page} visited` : undefined);

  useEffect(() => logScreen(source), [source]);

  useEffect(() => {
    if (name) telemetry.trackEvent({ name });
  }, [telemetry, name]);

  useEffect(() => {
    if (!page || !shown) return undefined;
    telemetry.startTrackPage(page);
    return () => telemetry.stopTrackPage(page);
  }, [telemetry, page, shown]);
};
