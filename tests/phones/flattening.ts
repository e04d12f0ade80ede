import type { Props, View } from './Screen';

const isMany = (list: unknown) => Array.isArray(list) && list.length > 0;
const isTrue = (value: unknown) => value === true;
const isOther = (usual: unknown) => (value: unknown) => value !== usual;

/** The props by which a plain view holds its children itself, and with which values. None of them reckons with `null`. */
const holding: Props = {
  accessibilityElementsHidden: isTrue,
  accessibilityViewIsModal: isTrue,
  accessible: isTrue,
  collapsable: isOther(true),
  cursor: isOther('auto'),
  display: (value: string) => value === 'none',
  elevation: isOther(0),
  experimental_accessibilityOrder: isMany,
  filter: isMany,
  importantForAccessibility: isOther('auto'),
  isolation: isOther('auto'),
  mixBlendMode: isOther('normal'),
  nativeID: isOther(''),
  opacity: isOther(1),
  overflow: isOther('visible'),
  pointerEvents: (value: string) => value === 'none' || value === 'box-only',
  removeClippedSubviews: isTrue,
  shadowColor: (color: number) => color >>> 24 > 0,
  transform: isMany,
  zIndex: () => true,
};
const PLAIN = /^RCTView$|ScrollContentView$/;
const TOUCHES = /Responder|^on(Touch|Click|Pointer|GotPointer|LostPointer)/;

/** Phones hang the children of a plain view on the next view above it, unless something about it needs them inside. */
export const holdsItsChildren = ({ kind, props }: View): boolean =>
  !PLAIN.test(kind) ||
  Object.entries(props).some(
    ([name, value]) => value != null && (name in holding ? holding[name](value) : value && TOUCHES.test(name)),
  );

interface Place {
  view: View;
  /** All views above it, the nearest last. */
  above: readonly View[];
}

function find(views: readonly View[], wanted: (view: View) => boolean, above: readonly View[], found: Place[]) {
  for (const view of views) {
    if (wanted(view)) found.push({ view, above });
    if (view.children.length > 0) find(view.children, wanted, [...above, view], found);
  }
  return found;
}

/**
 * What the phone takes off the screen and puts back in this step, because a view around it holds its children now and
 * did not before, or the other way round. A dialog closes by that, and a field loses the keyboard.
 */
export function torn(before: readonly View[], after: readonly View[], wanted: (view: View) => boolean): string[] {
  const now = new Map(find(after, wanted, [], []).map((place) => [place.view.tag, place]));
  if (now.size === 0) return [];
  return find(before, wanted, [], []).flatMap(({ view, above }) => {
    const around = new Map(now.get(view.tag)?.above.map((one) => [one.tag, one]));
    const turned = above.flatMap((old) => {
      const one = around.get(old.tag);
      if (!one || holdsItsChildren(one) === holdsItsChildren(old)) return [];
      return Object.keys({ ...old.props, ...one.props }).filter((name) => old.props[name] !== one.props[name]);
    });
    return turned.length > 0
      ? `An open ${view.kind} is taken off the screen and put back, as a view around it changed its ${turned.join(', ')}`
      : [];
  });
}
