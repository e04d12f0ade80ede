/**
 * Cuts a small part of markdown into flat pieces, each with a role and its text without the mark;
 * `DocumentText` draws them in this order.
 */
export type Role = 'title' | 'heading' | 'paragraph' | 'item';

export interface Piece {
  role: Role;
  text: string;
}

export type Kind = 'poem' | 'guide';

export interface Writing {
  title: string;
  kind: Kind;
  pieces: Piece[];
}

/**
 * Each mark ends in a space, so "## Sleep" does not match "# " and the order of the rows does not
 * matter.
 */
const MARKS: [mark: string, role: Role][] = [
  ['# ', 'title'],
  ['## ', 'heading'],
  ['- ', 'item'],
];

function pieceOf(text: string): Piece {
  const [mark, role] = MARKS.find(([start]) => text.startsWith(start)) ?? ['', 'paragraph'];
  return { role, text: text.slice(mark.length) };
}

/**
 * Blank lines part the blocks, and a block that starts with "- " gives one piece per line. Empty
 * text still gives one empty paragraph, so `pieces[0]` is there.
 */
export function read(markdown: string): Writing {
  const blocks = markdown.trim().split(/\n{2,}/);
  const pieces = blocks.flatMap((block) => (block.startsWith('- ') ? block.split('\n') : [block])).map(pieceOf);
  // Verse breaks its lines, prose leaves that to the page.
  return { title: pieces[0]!.text, kind: blocks[1]?.includes('\n') ? 'poem' : 'guide', pieces };
}
