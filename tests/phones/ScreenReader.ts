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

  /** The app takes it somewhere. VoiceOver goes to the first thing inside; TalkBack takes no view without a focus. */
  readonly goTo = ({ tag }: View, event: string): void => {
    const view = this.phone.screen.pathTo({ tag } as View).at(-1);
    if (event !== 'focus' || !view) return;
    const isTaken = this.phone.platform === 'ios' || view.props['accessible'];
    const [stop] = isTaken ? this.stopsIn(view) : [];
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

  private find(words: string): Stop {
    const stops = this.stops();
    const found = stops.findLast(({ says }) => says.includes(words));
    if (!found) throw new Error(`Nothing says "${words}", only: ${stops.map(({ says }) => says).join(' | ')}`);
    return found;
  }

  private stopsIn(view: View): Stop[] {
    const { accessible, accessibilityElementsHidden, importantForAccessibility } = view.props;
    const isHidden =
      this.phone.platform === 'ios' ? accessibilityElementsHidden : importantForAccessibility === 'no-hide-descendants';
    if (isHidden) return [];
    const inside = uncovered(view).flatMap((child) => this.stopsIn(child));
    if (view.kind === 'RCTText') return [{ view, says: spoken(view, textOf(view)) }];
    const box = view.props['accessibilityLabel'];
    if (!accessible && box && this.phone.platform === 'android') {
      if (inside.some(({ says }) => says === box)) this.phone.fault(`TalkBack says "${box}" for the box and inside it`);
      return [{ view, says: box }, ...inside];
    }
    if (!accessible) return inside;
    if (view.kind.includes('TextInput')) return [{ view, says: spokenField(view, this.phone.platform === 'ios') }];
    return [{ view, says: spoken(view, inside.map(({ says }) => says).join(', ')) }];
  }
}
