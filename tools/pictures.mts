/**
 * Draws every picture of the app on contact sheets, one for each folder, so that one look shows them all.
 *   npm run pictures                     all folders
 *   npm run pictures FRE Logo            folders or files whose path holds one of the words, on one sheet
 *   LOCALE=kn-IN SIZE=420 npm run pictures  in Kannada, each 420 wide; GROUND=#246 sets a ground
 *   SAVE=folder npm run pictures FRE     also writes each as an SVG file into the folder
 */
import { build } from 'esbuild';
import { mkdirSync, readdirSync, readFileSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { dirname, join, relative } from 'node:path';

import { iconPaths } from '@/assets/images/icons/paths';
import { launchChromium } from './browser.ts';

const root = join(import.meta.dirname, '..');
const images = join(root, 'src/assets/images');
const target = join(tmpdir(), 'pelorin-pictures');
const size = Number(process.env['SIZE'] ?? 260);
const locale = process.env['LOCALE'] ?? 'en-IN';
const ground = process.env['GROUND'] ?? '#fff';
const saveTo = process.env['SAVE'];
const font = readFileSync(
  join(root, 'node_modules/@expo-google-fonts/poppins/400Regular/Poppins_400Regular.ttf'),
  'base64',
);
const wanted = process.argv.slice(2);

/** Every component that a file exports is a drawing; the kit and a folder's cast hold parts, not drawings. */
const exported = /^export const (\w+) = \(/gm;
const drawingsIn = (file: string) => {
  const code = readFileSync(join(images, file), 'utf8');
  const named = (pattern: RegExp) => [...code.matchAll(pattern)].map(([, name]) => name!);
  // A film is a table of pictures without their frame.
  if (file.startsWith('Films')) return named(/^ {2}(Films_\w+):/gm).map((name) => ({ file, part: 'film', name }));
  const names = named(exported);
  // All icons are one component that is told which one to draw.
  if (names[0] === 'Icon') return Object.keys(iconPaths).map((name) => ({ file, part: 'Icon', name }));
  return names.map((name) => ({ file, part: name, name }));
};
const isWanted = (file: string) => !wanted.length || wanted.some((word) => file.includes(word));

const files = readdirSync(images, { recursive: true, encoding: 'utf8' })
  .filter((file) => file.endsWith('.tsx') && !/^kit|cast\.tsx$/.test(file) && isWanted(file))
  .sort();

const unknown = wanted.find((word) => !files.some((file) => file.includes(word)));
if (unknown) throw new Error(`No drawing's path holds "${unknown}"`);

const drawings = files.flatMap(drawingsIn);

const entry = `
  import { createElement } from 'react';
  import { createRoot } from 'react-dom/client';
  import { loadFeatureTexts, SetupAppLocale } from '@/locales';
  import { FILM_GRID } from './Films';
  import { Picture } from './kit';
  ${drawings.map(({ file, part }, at) => `import { ${part} as d${at} } from './${file}';`).join('\n')}
  const all = { ${drawings.map((_, at) => `d${at}`).join(', ')} };
  const drawn = (part, name) =>
    name.startsWith('Films_')
      ? createElement(Picture, { box: FILM_GRID }, part[name])
      : createElement(part, { name });
  const draw = (node) => createRoot(node).render(drawn(all['d' + node.dataset.at], node.title));
  SetupAppLocale(() => loadFeatureTexts().then(() => document.querySelectorAll('[data-at]').forEach(draw)));
`;

const bundle = await build({
  stdin: { contents: entry, resolveDir: images, loader: 'tsx' },
  bundle: true,
  write: false,
  jsx: 'automatic',
  format: 'iife',
  alias: { 'react-native': 'react-native-web' },
  resolveExtensions: ['.web.tsx', '.web.ts', '.web.js', '.tsx', '.ts', '.js', '.json'],
  mainFields: ['browser', 'module', 'main'],
  loader: { '.js': 'jsx', '.ttf': 'dataurl', '.png': 'dataurl' },
  define: { __DEV__: 'true', 'process.env.NODE_ENV': '"development"', 'process.env': '{}', global: 'window' },
  logLevel: 'error',
});

const browser = await launchChromium();
const page = await browser.newPage({ viewport: { width: 1320, height: 900 }, locale });
page.on('console', (message) => message.type() === 'error' && console.error(message.text()));
page.on('pageerror', (error) => console.error(error));
mkdirSync(target, { recursive: true });

const folders = new Set(drawings.map(({ file }) => (wanted.length ? wanted.join('+') : dirname(file))));
for (const folder of folders) {
  const rows = drawings.filter(({ file }) => wanted.length || dirname(file) === folder);
  const cells = rows.map(({ file, name }) => {
    const at = drawings.findIndex((row) => row.file === file && row.name === name);
    return `<figure><div data-at="${at}" title="${name}"></div><figcaption>${name}</figcaption></figure>`;
  });
  await page.setContent(`<style>
    @font-face { font-family: Poppins-Regular; src: url(data:font/ttf;base64,${font}) }
    body { margin: 12px; display: flex; flex-wrap: wrap; align-content: flex-start; gap: 12px }
    body { font: 13px sans-serif; background: ${ground} }
    figure { margin: 0; border: 1px dashed #ddd } figcaption { padding: 4px; color: #555 }
    figure > div { width: ${size}px; height: ${size}px; display: flex }
    [title^=Films_] { height: auto !important; aspect-ratio: 1.6 }
  </style>${cells.join('')}`);
  await page.addScriptTag({ content: bundle.outputFiles[0]!.text });
  await page.waitForFunction(() => !document.querySelector('[data-at]:empty'));
  const sheet = join(target, `${folder === '.' ? 'general' : folder.replaceAll('/', '-')}.png`);
  await page.screenshot({ path: sheet, fullPage: true });
  console.log(`${rows.length} drawings: ${relative(process.cwd(), sheet)}`);
  if (saveTo) {
    mkdirSync(saveTo, { recursive: true });
    for (const { name } of rows) {
      const file = await page.locator(`[title=${name}] > svg`).evaluate((svg) => {
        // A file has no box around it to fill, so it says a size of its own.
        const { width, height } = (svg as SVGSVGElement).viewBox.baseVal;
        svg.setAttribute('width', String(width));
        svg.setAttribute('height', String(height));
        return new XMLSerializer().serializeToString(svg);
      });
      writeFileSync(join(saveTo, `${name}.svg`), `${file}\n`);
    }
  }
}
await browser.close();
