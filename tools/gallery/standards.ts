import axe from 'axe-core';
import type { Page } from 'playwright-core';

/** Rules that only the browser's markup breaks, on which no phone depends. */
const ONLY_MARKUP = [
  // Phones know neither landmarks nor levels of headings.
  'region',
  'landmark-one-main',
  'page-has-heading-one',
  // The layer around every dialog calls itself one too, and has no name. The dialog inside has.
  'aria-dialog-name',
  // A phone says "menu item" and "selected" wherever they stand.
  'aria-required-parent',
  'aria-allowed-attr',
  // A reader scrolls by itself, and so does a browser for the arrow keys.
  'scrollable-region-focusable',
  // It minds a comma between two texts. `look` asks whether each is spoken.
  'label-content-name-mismatch',
];

/** A line for each thing on the page that breaks the rules for pages that everybody can use. */
export async function standards(page: Page): Promise<string[]> {
  await page.evaluate(axe.source);
  const rules = Object.fromEntries(ONLY_MARKUP.map((rule) => [rule, { enabled: false }]));
  const { violations } = await page.evaluate(
    (options) => (globalThis as unknown as { axe: typeof axe }).axe.run(options),
    { rules },
  );
  return violations.flatMap(({ id, nodes }) =>
    nodes.map(({ html, any, all, none }) => {
      const why = [...any, ...all, ...none][0]?.message;
      return `${id}: ${why} ${html.replace(/ (class|style)="[^"]*"/g, '').slice(0, 160)}`;
    }),
  );
}
