import { Component, type ComponentType, type ReactNode } from 'react';
import { logError } from '@/platform/crashLog';
import { hideSplash } from '@/platform/splash';
import { LastPage } from './LastPage';

/** Takes the place of a screen that could not be loaded, and breaks as it would have. */
export const failing =
  (error: unknown): ComponentType =>
  () => {
    throw error;
  };

/** Whatever breaks outside a scene ends here, and not in an empty window. */
export class CatchAll extends Component<{ children: ReactNode }, { failed: boolean }> {
  override state = { failed: false };
  static getDerivedStateFromError = () => ({ failed: true });
  override componentDidCatch(error: unknown) {
    hideSplash();
    try {
      logError(error);
    } catch {
      // The reporter may be the very thing that broke, and nothing above this could catch it.
    }
  }
  override render() {
    return this.state.failed ? <LastPage /> : this.props.children;
  }
}
