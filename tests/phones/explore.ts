import { nameOf, type NativePhone } from './NativePhone';
import { givenProps, type View } from './Screen';

const MOST_STEPS = 150;
/** So many steps in a row may bring nothing new before the scene counts as seen. */
const PATIENCE = 8;
/** A page may hold a long list; the pages behind it matter more than its last rows. */
const PRESSES_PER_PAGE = 4;
const NEXT = 'Next Button';
const WORDS = 'I would like to be a little kinder to myself';
/** Few letters that make a field higher than the page. */
const VERSE = `Be kind${'\n'.repeat(16)}to me`;

const isChoice = (view: View) => ['radio', 'checkbox'].includes(givenProps(view)['role']);

export const isField = ({ kind }: View) => kind.includes('TextInput');

/** Writes in every field and moves every slider that was not touched yet. */
async function fillIn(phone: NativePhone, touched: Set<number>): Promise<void> {
  for (const view of phone.screen.inSight()) {
    if (!/TextInput|Slider/.test(view.kind) || touched.has(view.tag)) continue;
    const { keyboardType = '', multiline, maximumValue: value = 1 } = givenProps(view);
    touched.add(view.tag);
    if (isField(view)) {
      await phone.tap(view);
      await phone.act(() =>
        phone.keyboard.type(/num|phone/.test(keyboardType) ? '2222222222' : multiline ? VERSE : WORDS),
      );
      await phone.act(() => phone.keyboard.moveCaret(0));
    } else {
      const events = ['RNCSliderValueChange', 'RNCSliderSlidingComplete'];
      await phone.act(() => events.forEach((type) => phone.screen.send(view, `top${type}`, { value })));
    }
  }
}

/** A counter or a clock makes no new page. */
const wordsOn = (phone: NativePhone) => phone.screen.words().map((text) => text.replace(/\d+/g, '#'));

/** What became of the scene in a step: it stayed open, it had to be opened anew, or nothing can be opened any more. */
export type Return = 'stayed' | 'reopened' | 'gone';

/**
 * Goes as far into what is on the screen as pressing gets: on each page a few things never pressed before, then
 * onwards, and where that is barred whatever was tried least. Nothing is left to chance, so a fault comes again.
 */
export async function explore(phone: NativePhone, comeBack: () => Promise<Return>, trail: string[]): Promise<void> {
  const read = new Set<string>();
  const pressed = new Set<string>();
  const waysOut = new Set<string>();
  const tries = new Map<string, number>();
  const touched = new Set<number>();
  let [idle, onThisPage, isBarred] = [0, 0, false];

  for (let step = 0; step < MOST_STEPS && idle < PATIENCE && !phone.faults.length; step += 1) {
    await fillIn(phone, touched);
    const words = wordsOn(phone);
    idle = words.every((text) => read.has(text)) ? idle + 1 : 0;
    for (const text of words) read.add(text);
    const page = words.join('|');

    const controls = phone.controls().reverse();
    const triesOf = (view: View) => tries.get(page + controls.indexOf(view)) ?? 0;
    const cost = (view: View) =>
      triesOf(view) + (waysOut.has(nameOf(view)) ? PATIENCE : 0) - Number(isChoice(view)) / 2;
    const next = controls.find((view) => nameOf(view) === NEXT);
    const fresh = controls.find((view) => view !== next && !pressed.has(nameOf(view)));
    const onwards = isBarred ? undefined : next;
    const control =
      (onThisPage < PRESSES_PER_PAGE ? (fresh ?? onwards) : (onwards ?? fresh)) ??
      [...controls].sort((one, other) => cost(one) - cost(other))[0];

    if (control) {
      if (control === fresh) idle = 0;
      trail.push(nameOf(control).slice(0, 40));
      pressed.add(nameOf(control));
      tries.set(page + controls.indexOf(control), triesOf(control) + 1);
      await phone.tap(control);
    }
    if (!control || idle === PATIENCE / 2) {
      trail.push('(a minute passes)');
      await phone.wait(60);
    }
    isBarred = control === next && wordsOn(phone).join('|') === page;
    onThisPage = control === next ? 0 : onThisPage + 1;
    if (control === next) touched.clear();

    const back = await comeBack();
    if (back === 'gone') return;
    if (back === 'reopened' && control) waysOut.add(nameOf(control));
  }
}
