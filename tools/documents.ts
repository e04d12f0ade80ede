/**
 * Prints the poems, posters and guides of content/documents as PDFs with pages of a phone's shape.
 * The English "A_cup" becomes content/built/A_cup.pdf, the Kannada one A_cup.kn.pdf.
 */
import { mkdirSync, readdirSync, readFileSync, statSync } from 'node:fs';
import { join } from 'node:path';

import { chromium } from 'playwright-core';

import { findChromium } from './browser';

const source = 'content/documents';
const target = 'content/built';

/** What the margins leave of a page, in CSS pixels. */
const textWidth = Math.floor((84 / 25.4) * 96);

const changedAt = (file: string) => statSync(file, { throwIfNoEntry: false })?.mtimeMs ?? 0;

const font = (weight: string) => {
  const file = `node_modules/@expo-google-fonts/poppins/${weight}/Poppins_${weight}.ttf`;
  return `url(data:font/ttf;base64,${readFileSync(file, 'base64')})`;
};

async function printDocuments(): Promise<void> {
  mkdirSync(target, { recursive: true });
  const outdated = readdirSync(source)
    .map((name) => ({
      from: join(source, name),
      to: join(target, name.replace(/(\.en-in)?\.md$/, '.pdf')),
      language: name.split('.')[1]!.slice(0, 2),
    }))
    .filter(({ from, to }) => changedAt(to) < Math.max(changedAt(from), changedAt('tools/documents.ts')));
  if (outdated.length === 0) return;

  const browser = await chromium.launch({ executablePath: findChromium() });
  try {
    const page = await browser.newPage({ viewport: { width: textWidth, height: 600 } });
    const style = pageStyle();
    for (const { from, to, language } of outdated) {
      await page.setContent(html(readFileSync(from, 'utf8'), language, style));
      await page.evaluate('document.fonts.ready');
      // A poem stands on one page, whatever its length, so that nobody misses the helpline below it.
      const poemHeight = await page.evaluate<number | null>('document.querySelector(".poem")?.scrollHeight ?? null');
      if (poemHeight) await page.addStyleTag({ content: `@page { size: 100mm ${poemHeight + 90}px }` });
      await page.pdf({ path: to, preferCSSPageSize: true, printBackground: true, tagged: true });
    }
  } finally {
    await browser.close();
  }
  console.log(`${outdated.length} documents printed to ${target}`);
}

function html(text: string, language: string, style: string): string {
  const blocks = text.trim().split(/\n{2,}/);
  const title = escape(blocks[0]!.replace('# ', ''));
  // Verse breaks its lines, prose leaves that to the page.
  const kind = blocks[1]?.includes('\n') ? 'poem' : 'guide';
  return `<!doctype html><html lang="${language}"><title>${title}</title><style>${style}</style>
    <body class="${kind}"><h1>${title}</h1>${blocks.slice(1).map(block).join('\n')}</body></html>`;
}

function block(text: string): string {
  if (text.startsWith('## ')) return `<h2>${escape(text.slice(3))}</h2>`;
  if (!text.startsWith('- ')) return `<p>${withCalls(escape(text))}</p>`;
  const items = text.split('\n').map((line) => `<li>${withCalls(escape(line.slice(2)))}</li>`);
  return `<ul>${items.join('')}</ul>`;
}

const escape = (text: string) => text.replaceAll('&', '&amp;').replaceAll('<', '&lt;');

/** Whoever reads a helpline's number can call it with a tap. */
const withCalls = (text: string) =>
  text.replace(/\b(1800-891-4416|14416|14446|1098|181|112)\b/g, (number) => {
    return `<a href="tel:${number.replaceAll('-', '')}">${number}</a>`;
  });

function pageStyle(): string {
  return `
    @font-face { font-family: Poppins; font-weight: 400; src: ${font('400Regular')} }
    @font-face { font-family: Poppins; font-weight: 600; src: ${font('600SemiBold')} }
    @page { size: 100mm 178mm; margin: 9mm 8mm }
    body { margin: 0; font: 400 16px/1.55 Poppins, 'Noto Sans Kannada', sans-serif; color: #333 }
    h1, h2 { font-weight: 600; line-height: 1.5; color: #1c1f1f; break-after: avoid }
    h1 { margin: 0 0 18px; padding: 16px; border-radius: 12px; font-size: 22px }
    h2 { margin: 20px 0 6px; font-size: 17px }
    p { margin: 0 0 12px; white-space: pre-line; break-inside: avoid }
    ul { margin: 0 0 12px; padding-left: 18px }
    li { margin-bottom: 7px; break-inside: avoid }
    li::marker { color: #ff9a51 }
    a { color: inherit; font-weight: 600; white-space: nowrap }
    .guide h1 { background: #d3ecfb }
    .poem h1 { background: #fddac0 }
    .poem p { margin-bottom: 18px; font-size: 15px }
    .poem h2 { margin-top: 30px; padding-top: 14px; border-top: 2px solid #fddac0; font-size: 15px }
    .poem h2 + p { font-size: 14px }`;
}

void printDocuments();
