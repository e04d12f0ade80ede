export type BareError = { name: string; frames: string };

/** An error's kind and places in the code. Its message stays behind: it may quote what a person wrote. */
export function bareError(error: unknown): BareError {
  if (!(error instanceof Error)) return { name: typeof error, frames: '' };
  const lines = (error.stack ?? '').replace(error.message, '').split('\n');
  return { name: error.name, frames: lines.filter((line) => /^\s*at |@.*:\d+/.test(line)).join('\n') };
}
