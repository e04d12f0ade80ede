import type { NativePhone } from './NativePhone';
import { LAYERS, LINE, MARGIN, PAGE, WINDOW, frameOf, linesIn, type View } from './Screen';

const HEIGHT = 253;
const TOP = WINDOW.height - HEIGHT;
const OPENS_IN = 250;
/** The page's own animation begins once the app has heard of the keyboard, and so ends after it. */
const PAGE_FOLLOWS_IN = 280;
/** Whatever the app does about the keyboard, it has done by then. */
const SETTLES_IN = 600;
/** Every field stands at the foot of a page, so far down: out of sight, and where scrolling too early falls short. */
const FAR = 2000;

const isScroller = ({ kind }: View) => kind.endsWith('ScrollView');

type Answer = (...numbers: number[]) => void;

/**
 * The keyboard, which opens for the field that is tapped. Nothing is laid out here, so it cannot tell where a field
 * truly lies. It puts each out of sight, and asks of the app that the page makes room for the keyboard and is then
 * scrolled to the field, by measures that are as good as any.
 */
export class Keyboard {
  private field?: View;
  private tappedAt = 0;
  private shrinksUntil = 0;
  private scrolled = 0;
  private text = '';
  private caret = 0;

  constructor(private readonly phone: NativePhone) {}

  /** What the app tells a native view to do. */
  readonly dispatchCommand = (view: View, command: string, given: unknown[]): void => {
    if (command === 'focus') this.open(view);
    else if (command === 'blur' && view.tag === this.field?.tag) {
      if (!this.isSettled) this.phone.fault('The app takes the keyboard away from whoever asks for it');
      this.close();
    } else if (command === 'scrollTo' && view.tag === this.scroller?.tag) {
      // No phone scrolls beyond the end that a page has at the moment.
      const height = this.phone.clock.now < this.shrinksUntil ? PAGE.height : this.pageHeight;
      this.scrolled = Math.min(Number(given[1]), this.footOfField - height);
    }
  };

  /** Where the app finds things to be. */
  readonly places = {
    getTagName: ({ kind }: View) => `RN:${kind === 'RCTText' ? 'Paragraph' : kind.replace(/^RCT/, '')}`,
    getChildNodes: (view: View) =>
      this.phone.screen
        .pathTo(view)
        .at(-1)
        ?.children.map(({ fiber }) => fiber) ?? [],
    isConnected: (view: View) => this.phone.screen.pathTo(view).length > 0,
    getParentNode: (view: View) => this.phone.screen.pathTo(view).at(-2)?.fiber,
    getScrollPosition: (view: View) => [0, view.tag === this.scroller?.tag ? this.scrolled : 0],
    getBoundingClientRect: (view: View) => {
      const { x, y, width, height } = frameOf(view);
      if (view.tag === this.field?.tag) return [x, FAR - this.scrolled, width, height];
      return [x, y, width, view.tag === this.scroller?.tag ? this.pageHeight : height];
    },
    measure: (view: View, answer: Answer) => {
      const { x, y, width, height } = frameOf(view);
      answer(x, y, width, height, x, y + this.topOf(view));
    },
  };

  /** Writes this in the open field, in place of what stood there. */
  type(text: string): void {
    if (!this.field) return;
    this.text = text;
    this.phone.screen.send(this.field, 'topChange', { text, eventCount: 1 });
    this.moveCaret(text.length);
  }

  /** As a finger does on the space bar. */
  moveCaret(to: number): void {
    if (!this.field) return;
    this.caret = to;
    this.phone.screen.send(this.field, 'topSelectionChange', { selection: { start: to, end: to } });
  }

  /** Says what would keep a person from writing or from answering now. */
  check(): void {
    const { field, phone } = this;
    if (!field || !this.isSettled) return;
    const name = field.props['accessibilityLabel'];
    if (!phone.screen.inSight().some(({ tag }) => tag === field.tag)) {
      // Android's layers, and either phone's next scene, take the keyboard away by themselves.
      const isBeneath = phone.platform === 'ios' && phone.screen.isUncovered(field);
      if (isBeneath) phone.fault(`The keyboard of "${name}" lies over what has opened since`);
      return this.close();
    }
    const covered = this.topOf(field) + this.pageHeight - TOP;
    if (covered > 0) phone.fault(`The keyboard covers ${covered} points of the page with "${name}"`);
    // Android scrolls by itself.
    const line = FAR + MARGIN + linesIn(this.text.slice(0, this.caret)) * LINE - this.scrolled;
    const isHidden = this.scroller && (line > this.pageHeight || line < LINE);
    if (isHidden && phone.platform === 'ios') phone.fault(`The keyboard hides "${name}" from who writes in it`);
  }

  private open(field: View): void {
    const { now } = this.phone.clock;
    if (this.field) {
      this.phone.screen.send(this.field, 'topBlur');
    } else {
      this.shrinksUntil = now + PAGE_FOLLOWS_IN;
      this.tell('Show', TOP);
    }
    [this.field, this.tappedAt, this.scrolled, this.text] = [field, now, 0, field.props['text'] ?? ''];
    this.phone.screen.send(field, 'topFocus');
    this.moveCaret(0);
  }

  private close(): void {
    const { field } = this;
    this.field = undefined;
    if (field) this.phone.screen.send(field, 'topBlur');
    this.tell('Hide', WINDOW.height);
  }

  /** Only an iPhone says beforehand what its keyboard will do. */
  private tell(what: 'Show' | 'Hide', screenY: number): void {
    const event = { duration: OPENS_IN, easing: 'keyboard', endCoordinates: { ...WINDOW, screenX: 0, screenY } };
    if (this.phone.platform === 'ios') this.phone.emit(`keyboardWill${what}`, event);
    this.phone.clock.after(OPENS_IN, () => this.phone.emit(`keyboardDid${what}`, event));
  }

  private get isSettled(): boolean {
    return this.phone.clock.now >= this.tappedAt + SETTLES_IN;
  }

  private get path(): View[] {
    return this.field ? this.phone.screen.pathTo(this.field) : [];
  }

  private get scroller(): View | undefined {
    return this.path.findLast(isScroller);
  }

  private get footOfField(): number {
    const field = this.path.at(-1);
    return FAR + (field ? frameOf(field).height : 0);
  }

  /** What the page has left itself above the keyboard. */
  private get pageHeight(): number {
    const { path } = this;
    const around = path.slice(0, path.findLastIndex(isScroller));
    return PAGE.height - Math.max(0, ...around.map(({ props }) => props['paddingBottom'] ?? 0));
  }

  /** A scene's page begins below a bar, though within its parent it begins at 0. */
  private topOf(view: View): number {
    return this.phone.screen.pathTo(view).some(({ kind }) => LAYERS.includes(kind)) ? 0 : PAGE.top;
  }
}
