import { holdsItsChildren } from './flattening';
import type { NativePhone } from './NativePhone';
import { textOf, uncovered, type View } from './Screen';

/** Something at which a screen reader stops, and what it says there. */
interface Stop {
  view: View;
  says: string;
}

const spoken = ({ props }: View, text: string) =>
  [props['accessibilityLabel'] || text, props['accessibilityValue']?.text].filter(Boolean).join(', ');

/** VoiceOver says what a field is for and what stands in it, TalkBack only the first if it is told. */
const spokenField = ({ props }: View, isIPhone: boolean) =>
  isIPhone ? `${props['accessibilityLabel']}, ${props['text']}` : props['accessibilityLabel'] || props['text'];

/** React Native has no words for these roles there. */
const UNKNOWN_TO_IPHONES = ['tab', 'menuitem'];

/**
 * VoiceOver or TalkBack, as the two systems' own code leads them through the app. What it can't reach or do here, nobody
 * can who does not see the screen.
 */
export class ScreenReader {
  isOn = false;
  /** All that was said without being looked for. */
  readonly said: string[] = [];

  constructor(private readonly phone: NativePhone) {}

  readonly announce = (words: string): void => void this.said.push(words);

  /**
   * The app takes it somewhere. VoiceOver goes to the first thing inside, if the phone has that view at all; TalkBack
   * takes no view without a focus, and stops twice at a text that has its own within a button.
   */
  readonly goTo = ({ tag }: View, event: string): void => {
    const path = this.phone.screen.pathTo({ tag } as View);
    const view = path.at(-1);
    if (event !== 'focus' || !view) return;
    const isTaken = this.phone.platform === 'ios' ? holdsItsChildren(view) : view.props['accessible'];
    const isWithinStop = path.slice(0, -1).some(({ props }) => props['accessible']);
    const [stop] = isTaken && !isWithinStop ? this.stopsIn(view) : [];
    if (stop) this.announce(stop.says);
    else this.phone.fault('The screen reader is taken to where it can’t stop');
  };

  stops(): Stop[] {
    return this.phone.screen.top().flatMap((view) => this.stopsIn(view));
  }

  async press(words: string): Promise<void> {
    const { view } = this.find(words);
    // VoiceOver touches the middle of what it stands on. TalkBack tells the view itself.
    if (this.phone.platform === 'ios') await this.phone.tap(view);
    else await this.phone.act(() => this.phone.screen.send(view, 'topClick'));
  }

  /** One step up or down on what can be set, and what is said of it then. */
  async adjust(words: string, actionName: 'increment' | 'decrement'): Promise<string> {
    const { view } = this.find(words);
    const { accessibilityRole, accessibilityActions = [], onAccessibilityAction, accessibilityLiveRegion } = view.props;
    // VoiceOver knows the two without being told their names, but keeps them to itself unless somebody listens.
    const knows =
      this.phone.platform === 'ios'
        ? onAccessibilityAction
        : accessibilityActions.some(({ name }: { name: string }) => name === actionName);
    if (accessibilityRole !== 'adjustable' || !knows) throw new Error(`"${words}" cannot be set without a finger`);
    if (this.phone.platform === 'android' && accessibilityLiveRegion !== 'polite') {
      throw new Error(`TalkBack keeps to itself how "${words}" is set`);
    }
    await this.phone.act(() => this.phone.screen.send(view, 'topAccessibilityAction', { actionName }));
    return this.find(words).says;
  }

  /** Finds what it can stop at and has nothing to say of. */
  check(): void {
    for (const { view, says } of this.stops()) {
      if (!/[^\s•]/.test(says)) this.phone.fault(`The screen reader stops at a ${view.kind} that says only "${says}"`);
      if (this.phone.platform === 'ios' && UNKNOWN_TO_IPHONES.includes(view.props['role'])) {
        this.phone.fault(`VoiceOver does not say that "${says}" can be pressed`);
      }
    }
  }

  private find(words: string): Stop {
    const stops = this.stops();
    const found = stops.findLast(({ says }) => says.includes(words));
    if (!found) throw new Error(`Nothing says "${words}", only: ${stops.map(({ says }) => says).join(' | ')}`);
    return found;
  }

  private stopsIn(view: View): Stop[] {
    const { accessible, accessibilityElementsHidden, importantForAccessibility, display } = view.props;
    const isIPhone = this.phone.platform === 'ios';
    const isHidden = isIPhone ? accessibilityElementsHidden : importantForAccessibility === 'no-hide-descendants';
    if (isHidden || display === 'none') return [];
    const inside = uncovered(view).flatMap((child) => this.stopsIn(child));
    if (view.kind === 'RCTText') {
      const says = spoken(view, textOf(view));
      // An iPhone's empty text is a stop like any other.
      return (isIPhone ? accessible : says) ? [{ view, says }] : [];
    }
    const box = view.props['accessibilityLabel'];
    if (!accessible && box && !isIPhone && holdsItsChildren(view)) {
      if (inside.some(({ says }) => says === box)) this.phone.fault(`TalkBack says "${box}" for the box and inside it`);
      // In what scrolls, the name stands for all texts of the box.
      return [{ view, says: box }, ...inside.filter((stop) => stop.view.props['accessible'])];
    }
    if (!accessible) return inside;
    if (view.kind.includes('TextInput')) return [{ view, says: spokenField(view, isIPhone) }];
    return [{ view, says: spoken(view, inside.map(({ says }) => says).join(', ')) }];
  }
}
