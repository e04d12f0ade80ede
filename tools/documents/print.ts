import { buffer } from 'node:stream/consumers';

import PDFDocument from 'pdfkit';

import { read, type Kind, type Role, type Writing } from '../../src/components/Common/DocumentView/pieces';
import { Colors } from '../../src/theme/Colors';
import { fonts, runsOf, wrap, type Run } from './lines';
import { gap, kinds, page, textWidth, type Look } from './looks';

/** A piece with its lines broken. */
interface Block {
  role: Role;
  look: Look;
  lines: Run[][];
  /** What stays free above it, except at the top of a page. */
  gap: number;
  height: number;
}

const total = (values: number[]) => values.reduce((sum, value) => sum + value, 0);

/** Sets the text of a document on pages and gives these as a PDF. */
export function print(markdown: string, language: string): Promise<Buffer> {
  const writing = read(markdown);
  const pdf = new PDFDocument({
    autoFirstPage: false,
    displayTitle: true,
    info: { Title: writing.title },
    lang: language,
    margin: 0,
    pdfVersion: '1.7',
    tagged: true,
  });
  for (const [name, file] of Object.entries(fonts)) pdf.registerFont(name, file);
  const result = buffer(pdf);

  const story = pdf.struct('Document');
  pdf.addStructure(story);
  let list: PDFKit.PDFStructureElement | undefined;
  let bottom = Infinity;
  for (const group of groups(writing.kind, blocks(pdf, writing))) {
    const height = total(group.map((block) => block.gap + block.height));
    if (bottom + height > page.height - page.margin) {
      pdf.addPage({ size: [page.width, Math.max(page.height, height + 2 * page.margin)] });
      bottom = page.margin - group[0]!.gap;
    }
    for (const block of group) {
      const top = bottom + block.gap;
      bottom = top + block.height;
      decorate(pdf, block, writing.kind, top);
      if (block.role !== 'item') list = undefined;
      else if (!list) story.add((list = pdf.struct('L')));
      (list ?? story).add(pdf.struct(tags[block.role], {}, words(pdf, block, top)));
    }
  }
  pdf.end();
  return result;
}

/** What they are to a voice that reads the page aloud. */
const tags: Record<Role, string> = { title: 'H1', heading: 'H2', paragraph: 'P', item: 'LI' };

const widthOf = (pdf: PDFKit.PDFDocument, run: Run, size: number) => pdf.font(run.font, size).widthOfString(run.text);

function blocks(pdf: PDFKit.PDFDocument, { kind, pieces }: Writing): Block[] {
  return pieces.map(({ role, text }, at) => {
    const look = kinds[kind].looks[role];
    const { size, leading, bold, left = 0, right = 0, top = 0, bottom = 0 } = look;
    const room = textWidth - left - right;
    const lines = wrap(text, room, (line) => total(runsOf(line, bold).map((run) => widthOf(pdf, run, size))));
    return {
      role,
      look,
      lines: lines.map((line) => runsOf(line, bold)),
      gap: gap(kind, pieces[at - 1]?.role, role),
      height: top + lines.length * leading + bottom,
    };
  });
}

/**
 * What no page break may part: a heading and the first of what it heads, and a whole poem, so that nobody misses
 * the helpline below it.
 */
function groups(kind: Kind, all: Block[]): Block[][] {
  if (kind === 'poem') return [all];
  const result: Block[][] = [];
  all.forEach((block, at) => {
    const above = all[at - 1]?.role;
    if (above === 'title' || above === 'heading') result.at(-1)!.push(block);
    else result.push([block]);
  });
  return result;
}

function decorate(pdf: PDFKit.PDFDocument, { role, look, height }: Block, kind: Kind, top: number): void {
  const { ground } = kinds[kind];
  if (role === 'title') pdf.roundedRect(page.margin, top, textWidth, height, 9).fill(ground);
  if (role === 'heading' && kind === 'poem') pdf.rect(page.margin, top, textWidth, 1.5).fill(ground);
  if (role === 'item') pdf.circle(page.margin + 2.3, top + look.leading / 2 + 0.8, 2.2).fill(Colors.SUNSHADE);
}

/** The runs of a block as parts of the document's structure, which draw themselves when they are added to it. */
function words(pdf: PDFKit.PDFDocument, { lines, look }: Block, top: number): PDFKit.PDFStructureElementChild[] {
  return lines.flatMap((line, at) => {
    // Puts the letters of Poppins in the middle of the line; Kannada ones stand on the same line.
    const baseline = top + (look.top ?? 0) + (at + 0.5) * look.leading + 0.35 * look.size;
    let end = page.margin + (look.left ?? 0);
    return line.map((run) => {
      const start = end;
      const width = widthOf(pdf, run, look.size);
      end += width;
      const draw = () => {
        pdf.fillColor(look.ink).font(run.font, look.size);
        // Indian signs are drawn in another order than they are written. Who copies or searches needs the latter.
        if (run.isIndian) pdf.markContent('Span', { actual: run.text });
        pdf.text(run.text, start, baseline, { baseline: 'alphabetic', lineBreak: false, link: run.link });
        if (run.isIndian) pdf.endMarkedContent();
        if (run.link) pdf.rect(start, baseline + 1.5, width, 0.8).fill();
      };
      return run.link ? pdf.struct('Link', {}, draw) : draw;
    });
  });
}
