/** The texts of one table, by key. Few of them are asked for in a run, so a text stays encoded until then. */
class TextMap {
  private readonly decoded = new Map<string, string>();

  constructor(private readonly encoded: Map<string, string>) {}

  get(key: string): string | undefined {
    const known = this.decoded.get(key);
    if (known !== undefined) return known;
    const encoded = this.encoded.get(key);
    if (encoded === undefined) return undefined;
    const text = decodeText(encoded);
    this.decoded.set(key, text);
    return text;
  }
}

export type Texts = Pick<TextMap, 'get'>;

/** Main tables: lines of key, locale code and text, parted by tabs. */
export function readMainTable(table: string): TextMap {
  const encoded = new Map<string, string>();
  for (const line of table.split('\r\n')) {
    const fields = line.split('\t');
    if (fields.length === 3) encoded.set(fields[0]!.trim(), fields[2]!.trim());
  }
  return new TextMap(encoded);
}

/** A piece of a main table whose lines stand in the order of their keys. */
export interface TablePage {
  /** The first key on it. */
  from: string;
  lines: () => string;
}

/** On a page, a key is told by how many letters it shares with the one before it: phones carry each in every language. */
function withWholeKeys(lines: string): string {
  let key = '';
  const whole = lines.split('\r\n').map((line) => {
    const [own = '', ...fields] = line.split('\t');
    const [shared = '', rest = ''] = own.split(' ');
    key = key.slice(0, Number(shared)) + rest;
    return [key, ...fields].join('\t');
  });
  return whole.join('\r\n');
}

/** A page is read when the first text on it is asked for, so no feature pays for the texts of the others. */
export function readPages(pages: readonly TablePage[]): Texts {
  const read: TextMap[] = [];
  return {
    get(key) {
      const at = pages.findLastIndex(({ from }) => from <= key);
      return at < 0 ? undefined : (read[at] ??= readMainTable(withWholeKeys(pages[at]!.lines()))).get(key);
    },
  };
}

/** Older tables: lines of key, language mark and text, parted by commas. */
export function readOlderTable(table: string): TextMap {
  const encoded = new Map<string, string>();
  for (const line of table.split('\n')) {
    const fields = line.split(',');
    if (fields.length >= 3) encoded.set(fields[0]!, fields[2]!);
  }
  return new TextMap(encoded);
}

const ALPHABET = 'ABCDEFGHIJKLMNOPQRSTUVWXYZabcdefghijklmnopqrstuvwxyz0123456789+/';
const SIX_BITS = new Uint8Array(128);
[...ALPHABET].forEach((letter, value) => (SIX_BITS[letter.charCodeAt(0)] = value));
const PERCENT = Array.from({ length: 256 }, (_, byte) => `%${byte.toString(16).padStart(2, '0')}`);

/**
 * Base64 to text without `atob` or `TextDecoder`, which not every phone engine has: the bytes are written
 * as an address would write them, and the engine's own `decodeURIComponent` reads the UTF-8.
 */
export function decodeText(encoded: string): string {
  let bytes = '';
  for (let i = 0; i < encoded.length; i += 4) {
    const group =
      (SIX_BITS[encoded.charCodeAt(i)]! << 18) |
      (SIX_BITS[encoded.charCodeAt(i + 1)]! << 12) |
      (SIX_BITS[encoded.charCodeAt(i + 2)]! << 6) |
      SIX_BITS[encoded.charCodeAt(i + 3)]!;
    bytes += PERCENT[group >> 16]! + PERCENT[(group >> 8) & 255]! + PERCENT[group & 255]!;
  }
  const padding = encoded.endsWith('==') ? 2 : encoded.endsWith('=') ? 1 : 0;
  return decodeURIComponent(bytes.slice(0, bytes.length - 3 * padding));
}
