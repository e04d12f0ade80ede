import { torn } from './flattening';

export type Props = Record<string, any>;

/** A native view as React's renderer asked for it. */
export interface View {
  tag: number;
  kind: string;
  /** As they reach the native side: styles flattened into them, `true` for a handler. */
  props: Props;
  children: View[];
  fiber: { stateNode: { canonical?: { currentProps: Props } } };
}

/** A small phone: what fits here fits everywhere. */
export const WINDOW = { width: 320, height: 568 };
/** What is left of it below a bar. */
export const PAGE = { top: 100, height: WINDOW.height - 100 };

const HOLDS_TEXT = /^RCT(Virtual)?Text$|TextInput/;
/** What lies over everything else while it is there. */
export const LAYERS = ['RCTModalHostView', 'ModalHostView', 'RNSFullWindowOverlay'];

/** The props that the app gave, with its handlers. */
export const givenProps = (view: View): Props => view.fiber.stateNode.canonical?.currentProps ?? {};

export const textOf = (view: View): string =>
  view.kind === 'RCTRawText' ? view.props['text'] : view.children.map(textOf).join('');

const within = (view: View, children = (of: View) => of.children): View[] => [
  view,
  ...children(view).flatMap((child) => within(child, children)),
];

export const uncovered = ({ kind, children }: View) => (kind === 'RNSScreenStack' ? children.slice(-1) : children);

export const LINE = 24;
const LETTERS_IN_LINE = 32;
/** Above and below the text of a field. */
export const MARGIN = 10;

export const linesIn = (text: string): number =>
  text
    .replaceAll('\u200B', '')
    .split('\n')
    .reduce((lines, { length }) => lines + Math.max(1, Math.ceil(length / LETTERS_IN_LINE)), 0);

const likelyHeight = (view: View) => {
  const { kind, props } = view;
  if (kind === 'RCTText') return linesIn(textOf(view)) * LINE + (props['paddingTop'] ?? 0);
  if (kind.includes('TextInput')) {
    return Math.max(props['minHeight'] ?? 0, linesIn(props['text'] ?? '') * LINE + 2 * MARGIN);
  }
  return props['flex'] === 1 ? PAGE.height : 300;
};

/** Nothing is laid out here: a view has the size that it asks for or its text takes, or else a likely one. */
export const frameOf = (view: View) => {
  const { width, height } = view.props;
  return {
    x: 0,
    y: 0,
    width: typeof width === 'number' ? width : WINDOW.width,
    height: typeof height === 'number' ? height : likelyHeight(view),
  };
};

/** The native side of React Native's renderer: it keeps the views, and refuses what a phone cannot show. */
export class Screen {
  /** By window. */
  private readonly surfaces = new Map<number, View[]>();
  private unmeasured: View[] = [];
  /** What each view that asks for it was last told. */
  private readonly heights = new Map<number, number>();
  private focused?: number;
  private handleEvent?: (fiber: unknown, type: string, event: object) => void;

  constructor(private readonly fault: (message: string) => void) {}

  readonly uiManager = {
    createNode: (tag: number, kind: string, _root: number, props: Props | null, fiber: View['fiber']) => {
      const view = { tag, kind, props: props ?? {}, children: [], fiber };
      return this.measured(view);
    },
    cloneNodeWithNewChildren: (view: View) => this.measured({ ...view, children: [] }),
    cloneNodeWithNewProps: (view: View, props: Props) => this.measured({ ...view, props: { ...view.props, ...props } }),
    cloneNodeWithNewChildrenAndProps: (view: View, props: Props) =>
      this.measured({ ...view, props: { ...view.props, ...props }, children: [] }),
    appendChild: (parent: View, child: View) => {
      if (child.kind === 'RCTRawText' && !HOLDS_TEXT.test(parent.kind)) {
        this.fault(`The raw text "${textOf(child)}" stands in a view (${parent.kind}), not in an AppText`);
      }
      parent.children.push(child);
    },
    createChildSet: () => [],
    appendChildToSet: (set: View[], child: View) => set.push(child),
    completeRoot: (root: number, set: View[]) => {
      torn(this.surfaces.get(root) ?? [], set, this.isInUse).forEach(this.fault);
      this.surfaces.set(root, set);
    },
    registerEventHandler: (handler: Screen['handleEvent']) => (this.handleEvent = handler),
    measure: (view: View, answer: (...numbers: number[]) => void) =>
      answer(0, 0, frameOf(view).width, frameOf(view).height, 0, 0),
    measureInWindow: (view: View, answer: (...numbers: number[]) => void) => answer(...Object.values(frameOf(view))),
    measureLayout: (view: View, _other: View, _fail: unknown, answer: (...numbers: number[]) => void) =>
      answer(...Object.values(frameOf(view))),
    // It is asked for views that have gone.
    findShadowNodeByTag_DEPRECATED() {},
    setNativeProps: (view: View, props: Props) => void Object.assign(this.pathTo(view).at(-1)?.props ?? {}, props),
    setIsJSResponder() {},
    configureNextLayoutAnimation() {},
  };

  /** An open dialog or the field that is typed in: what must not be taken off the screen even for a moment. */
  private readonly isInUse = ({ kind, tag }: View) => LAYERS.includes(kind) || tag === this.focused;

  private get roots(): View[] {
    return [...this.surfaces.values()].flat();
  }

  private measured(view: View): View {
    if (view.props['onLayout']) this.unmeasured.push(view);
    return view;
  }

  send(view: View, type: string, event: object = {}): void {
    if (type === 'topFocus') this.focused = view.tag;
    if (type === 'topBlur') this.focused = undefined;
    this.handleEvent?.(view.fiber, type, { target: view.tag, ...event });
  }

  /** Tells the views that are new or have grown their size. False if there were none. */
  layOut(): boolean {
    const views = this.unmeasured.splice(0).filter((view) => this.heights.get(view.tag) !== frameOf(view).height);
    for (const view of views) {
      this.heights.set(view.tag, frameOf(view).height);
      this.send(view, 'topLayout', { layout: frameOf(view) });
    }
    return views.length > 0;
  }

  /** The uppermost dialog, or what the app itself stands in. */
  top(): View[] {
    const layer = this.roots.flatMap((root) => within(root, uncovered)).findLast(({ kind }) => LAYERS.includes(kind));
    return layer ? [layer] : this.roots;
  }

  /** The views of the uppermost dialog or scene, in reading order. */
  inSight(): View[] {
    return this.top().flatMap((view) => within(view, uncovered));
  }

  /** All that a view stands in, from the root on, and itself. */
  pathTo({ tag }: View, among = this.roots): View[] {
    for (const view of among) {
      if (view.tag === tag) return [view];
      const path = this.pathTo({ tag } as View, view.children);
      if (path.length) return [view, ...path];
    }
    return [];
  }

  /** Whether its scene is the uppermost. A dialog may lie over it. */
  isUncovered({ tag }: View): boolean {
    return this.roots.some((root) => within(root, uncovered).some((view) => view.tag === tag));
  }

  words(): string[] {
    return this.inSight()
      .filter(({ kind }) => kind === 'RCTText')
      .map(textOf);
  }

  /** A finger comes down on the view and is lifted. */
  tap(view: View, timestamp: number): void {
    const touch = { identifier: 0, target: view.tag, timestamp, pageX: 9, pageY: 9, locationX: 9, locationY: 9 };
    this.send(view, 'topTouchStart', { ...touch, touches: [touch], changedTouches: [touch] });
    this.send(view, 'topTouchEnd', { ...touch, touches: [], changedTouches: [touch] });
  }
}
