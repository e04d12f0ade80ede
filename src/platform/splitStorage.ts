import { createQueue } from './queue';
import type { TextStorage } from './storage.types';

/** The phones' credential stores promise room for 2048 bytes a value, and a character takes up to four. */
const PART_LENGTH = 500;
const PARTS = new RegExp(`[^]{1,${PART_LENGTH}}`, 'gu');

const WHOLE = '=';
const SPLIT = '#';

type Head = { generation: string; parts: number };

const partKey = (key: string, generation: string, index: number) => `${key}.${generation}${index}`;

function readHead(text: string | null): Head | null {
  const match = text?.match(/^#([ab])(\d+)$/);
  return match ? { generation: match[1]!, parts: Number(match[2]) } : null;
}

/**
 * Keeps long texts in a storage that only takes short ones. The entry under the key itself holds a short
 * text whole, or says where the parts lie. Parts are written beside the old ones and the entry last, so a
 * write that breaks off leaves the old text as it was.
 */
export function splitStorage(entries: TextStorage): TextStorage {
  /** A read must not meet parts that a write is just taking away. */
  const inTurn = createQueue();

  async function removeParts(key: string, head: Head | null) {
    for (let index = 0; index < (head?.parts ?? 0); index++) {
      await entries.remove(partKey(key, head!.generation, index));
    }
  }

  async function get(key: string): Promise<string | null> {
    const entry = await entries.get(key);
    const head = readHead(entry);
    if (!head) return entry?.startsWith(WHOLE) ? entry.slice(WHOLE.length) : null;
    let text = '';
    for (let index = 0; index < head.parts; index++) {
      const part = await entries.get(partKey(key, head.generation, index));
      if (part === null) return null;
      text += part;
    }
    return text;
  }

  async function set(key: string, value: string) {
    const old = readHead(await entries.get(key));
    if (value.length < PART_LENGTH) {
      await entries.set(key, WHOLE + value);
    } else {
      const generation = old?.generation === 'a' ? 'b' : 'a';
      const parts = value.match(PARTS) ?? [];
      for (const [index, part] of parts.entries()) await entries.set(partKey(key, generation, index), part);
      await entries.set(key, `${SPLIT}${generation}${parts.length}`);
    }
    await removeParts(key, old);
  }

  async function remove(key: string) {
    // An entry that the phone can no longer decrypt must still go, or nobody could ever sign in again.
    const old = readHead(await entries.get(key).catch(() => null));
    await entries.remove(key);
    await removeParts(key, old);
  }

  return {
    get: (key) => inTurn(() => get(key)),
    set: (key, value) => inTurn(() => set(key, value)),
    remove: (key) => inTurn(() => remove(key)),
  };
}
