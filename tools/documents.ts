/**
 * Prints the poems, posters and guides of content/documents as PDFs with pages of a phone's shape.
 * The English "A_cup" becomes content/built/A_cup.pdf, the Kannada one A_cup.kn.pdf.
 */
import { mkdirSync, readdirSync, readFileSync, statSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';

const source = 'content/documents';
const target = 'content/built';
const printer = [
  'tools/documents.ts',
  'src/components/Common/DocumentView/pieces.ts',
  ...readdirSync('tools/documents').map((name) => join('tools/documents', name)),
];

const changedAt = (file: string) => statSync(file, { throwIfNoEntry: false })?.mtimeMs ?? 0;

async function printDocuments(): Promise<void> {
  mkdirSync(target, { recursive: true });
  const outdated = readdirSync(source)
    .map((name) => ({
      from: join(source, name),
      to: join(target, name.replace(/(\.en-in)?\.md$/, '.pdf')),
      language: name.split('.')[1]!,
    }))
    .filter(({ from, to }) => changedAt(to) < Math.max(...[from, ...printer].map(changedAt)));
  if (outdated.length === 0) return;

  // Named only here, since it takes longer to load than to see that nothing has changed.
  const { print } = await import('./documents/print');
  for (const { from, to, language } of outdated) {
    writeFileSync(to, await print(readFileSync(from, 'utf8'), language));
  }
  console.log(`${outdated.length} documents printed to ${target}`);
}

void printDocuments();
