import { Parser } from 'htmlparser2';
import { Colors } from '@/theme/Colors';

export interface Run {
  text: string;
  bold?: true;
  italic?: true;
  color?: string;
  /** The address of the link around the run. */
  link?: string;
}

export interface Block {
  kind: 'paragraph' | 'item';
  runs: Run[];
}

/** What a tag does to the words inside it. Everything else loses its tag and keeps its words. */
const inlineTags = new Map<string, Partial<Run>>([
  ['b', { bold: true }],
  ['strong', { bold: true }],
  ['i', { italic: true }],
  ['em', { italic: true }],
  ['sd', { color: Colors.SUNSHADE }],
  ['cc', { color: Colors.PINK_CRISIS }],
  ['prof', { color: Colors.PATTERNS_BLUE }],
  ['imp', { color: Colors.SUNSHADE }],
  ['urg', { color: Colors.MAGENTA_RED }],
]);

const blockTags = new Map<string, Block['kind']>([
  ['p', 'paragraph'],
  ['li', 'item'],
]);

/** Their words are no text for people, whoever wrote them. */
const silentTags = ['script', 'style', 'title', 'template'];

/** Turns the markup of our texts, and of people's messages, into blocks of plain runs: nothing can act. */
export const parseHtml = (html: string): Block[] => {
  const blocks: Block[] = [];
  const styles: (Partial<Run> & { tag: string })[] = [];
  let kind: Block['kind'] = 'paragraph';
  let runs: Run[] = [];

  const endBlock = () => {
    const last = runs.at(-1);
    if (last) last.text = last.text.trimEnd();
    if (runs.some(({ text }) => text.trim())) blocks.push({ kind, runs: runs.filter(({ text }) => text) });
    runs = [];
  };

  const parser = new Parser({
    onopentag(tag, { href }) {
      const block = blockTags.get(tag);
      if (block) {
        endBlock();
        kind = block;
      } else if (tag === 'br') runs.push({ text: '\n' });
      styles.push({ tag, ...inlineTags.get(tag), ...(tag === 'a' && href ? { link: href } : {}) });
    },
    ontext(text) {
      if (styles.some(({ tag }) => silentTags.includes(tag))) return;
      const spaced = text.replace(/\s+/g, ' ');
      const words = runs.length && !runs.at(-1)?.text.endsWith('\n') ? spaced : spaced.trimStart();
      const { tag: _, ...style } = Object.assign({ tag: '' }, ...styles) as Partial<Run> & { tag: string };
      if (words) runs.push({ text: words, ...style });
    },
    onclosetag(tag) {
      const at = styles.findLastIndex((style) => style.tag === tag);
      if (at >= 0) styles.splice(at, 1);
      if (!blockTags.has(tag)) return;
      endBlock();
      kind = 'paragraph';
    },
  });
  parser.end(html);
  endBlock();
  return blocks;
};

/** The words of a text with markup, as they are heard. */
export const plainText = (html: string): string =>
  parseHtml(html)
    .map(({ runs }) => runs.map(({ text }) => text).join(''))
    .join(' ');
