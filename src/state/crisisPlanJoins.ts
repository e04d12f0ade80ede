import type { StoredAnswer } from './answers';
import type { CrisisAnswerEntry } from './copingWithCrisis';
import { bothOnClash, bothTexts } from './joins';

/** Where both stand in the one field, a call goes to the first number. */
export const contactJoin = <const Place extends string>(place: Place) =>
  bothOnClash<Place, StoredAnswer>(place, (leading, other) => ({ answer: bothTexts(leading.answer, other.answer) }));

/** The number of a typed choice stands for other words on each phone, so the other side's get new numbers. */
export const stepJoin = <const Place extends string>(place: Place, step: string) =>
  bothOnClash<Place, CrisisAnswerEntry>(place, (leading, other) => {
    const flags = { ...leading.answer[step] };
    const typed = { ...leading.typedChoices };
    const otherFlags = other.answer[step] ?? {};
    let last = Math.max(0, ...Object.keys({ ...flags, ...otherFlags }).map(Number));
    for (const id of Object.keys(otherFlags).filter((one) => otherFlags[one])) {
      const words = other.typedChoices?.[id];
      if (words === undefined) flags[id] ??= true;
      else if (!Object.values(typed).includes(words)) {
        last += 1;
        flags[last] = true;
        typed[last] = words;
      }
    }
    return { ...leading, answer: { [step]: flags }, ...(Object.keys(typed).length > 0 && { typedChoices: typed }) };
  });
