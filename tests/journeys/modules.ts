/*
 * Gives the journeys of the self-help modules the shape of a stored module, two ready-made level
 * states and helpers for reading storage and pressing buttons in turn.
 */
import type { Phone } from './Phone';

type Level = { isLocked: boolean; progressValue: number; responses: Record<string, { answer: string | string[] }> };

export interface Module {
  level1: Level;
  level2: Level;
  level3: Level;
  showMainIntro: boolean;
  savedPostersMySpace: Record<string, unknown[]>;
}

export const open = { isLocked: false };
export const done = { isLocked: false, progressValue: 100 };

/** What the phone keeps of a self-help module, once it has written down what is waited for. */
export const keptModule =
  (slice: string) =>
  async (phone: Phone, isThere: (module: Module) => boolean): Promise<Module> => {
    // Kept outside the callback so that the snapshot which met the condition is the very one
    // returned.
    let module: Module | undefined;
    await phone.until(async () => {
      module = JSON.parse((await phone.stored('root')) ?? '{}')[slice];
      // Until the slice is stored the condition is not called, so it need not check for a missing
      // module.
      return !!module && isThere(module);
    });
    return module!;
  };

export const pressAll = async (phone: Phone, ...names: string[]): Promise<void> => {
  for (const name of names) await phone.press(name);
};
