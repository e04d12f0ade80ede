import type { StoredAnswer } from './answers';
import type { CrisisAnswerEntry } from './copingWithCrisis';
import { bothOnClash, bothTexts } from './joins';

/** Where both stand in the one field, a call goes to the first number. */
export const contactJoin = <const Place extends string>(place: Place) =>
  bothOnClash<Place, StoredAnswer>(place, (leading, other) => ({ answer: bothTexts(leading.answer, other.answer) }));

/** The numbers chosen on a step, each with the words that the person typed for it or else itself. */
const chosenIn = ({ answer, typedChoices }: CrisisAnswerEntry, step: string) =>
  new Map(
    Object.entries(answer?.[step] ?? {})
      .filter(([, isChosen]) => isChosen)
      .map(([id]) => [id, typedChoices?.[id] ?? id]),
  );

/** Stands for a choice that was taken back. Where it is chosen elsewhere, that was done since. */
const takenBack = (id: string) => `${id} taken back`;

/** The number of a typed choice stands for other words on each phone, so the other side's get new numbers. */
export const stepJoin = <const Place extends string>(place: Place, step: string) =>
  bothOnClash<Place, CrisisAnswerEntry>(
    place,
    (leading, other, wasShared) => {
      const [ours, theirs] = [chosenIn(leading, step), chosenIn(other, step)];
      const isTakenOut = (words: string, elsewhere: typeof ours) =>
        wasShared(words) && ![...elsewhere.values()].includes(words);

      const flags = { ...leading.answer?.[step] };
      const typed = { ...leading.typedChoices };
      for (const [id, words] of ours) {
        if (!isTakenOut(words, theirs)) continue;
        flags[id] = false;
        delete typed[id];
      }
      let last = Math.max(0, ...Object.keys({ ...flags, ...other.answer?.[step] }).map((id) => Number(id) || 0));
      for (const [id, words] of theirs) {
        if (isTakenOut(words, ours)) continue;
        if (other.typedChoices?.[id] === undefined) flags[id] = wasShared(takenBack(id)) || (flags[id] ?? true);
        else if (!Object.values(typed).includes(words)) {
          last += 1;
          flags[last] = true;
          typed[last] = words;
        }
      }
      return { ...leading, answer: { [step]: flags }, ...(Object.keys(typed).length > 0 && { typedChoices: typed }) };
    },
    (entry) => [
      ...chosenIn(entry, step).values(),
      ...Object.entries(entry.answer?.[step] ?? {}).flatMap(([id, isChosen]) => (isChosen ? [] : [takenBack(id)])),
    ],
  );
