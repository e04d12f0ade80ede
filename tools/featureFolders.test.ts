/*
 * Walks the folders of src/components and compares their layout with the rules for a feature. A
 * generator yields one sentence for each fault, and the test gathers those of all features into
 * one list. Comparing that list with an empty one makes a failure show every fault at once.
 */
import { readdirSync } from 'node:fs';
import { expect, test } from 'vitest';

const ROOT = 'src/components';

/** These stand before or around the router, so they have no rows. */
const withoutScenes = ['AppMotivation', 'AppNavigator', 'DrawerContent', 'Login', 'Menu'];

const inside = (folder: string) => {
  const entries = readdirSync(`${ROOT}/${folder}`, { withFileTypes: true }).filter(({ name }) => name[0] !== '.');
  const named = (isFolder: boolean) => entries.filter((one) => one.isDirectory() === isFolder).map(({ name }) => name);
  return { folders: named(true), files: named(false) };
};

function* faultsOf(feature: string) {
  const { folders: parts, files } = inside(feature);
  if (!files.includes(`${feature}.tsx`)) yield `${feature} has no ${feature}.tsx`;
  if (!files.includes('scenes.ts') && !withoutScenes.includes(feature)) yield `${feature} has no scenes.ts`;
  for (const part of parts) {
    const within = inside(`${feature}/${part}`);
    if (!/^[A-Z]/.test(part)) yield `${feature}/${part} does not begin with a capital`;
    if (within.folders.length > 0) yield `${feature}/${part} holds further folders`;
    if (within.files.length < 3) yield `${feature}/${part} has too few files for a folder`;
    if (within.files.includes('index.ts')) yield `${feature}/${part} has an index.ts, which only a feature has`;
    // Added only after the checks for the feature's own two files, so a scenes.ts inside a part
    // does not count as the feature's. The loop below then sees the names from both levels.
    files.push(...within.files);
  }
  for (const file of files) {
    // The pattern is tied to the start and the full stop: data.ts is a fault, moodData.ts is not.
    if (/^(data|words|utils|helpers)\./.test(file)) yield `${feature}: ${file} should say what it holds`;
  }
}

test('every feature’s folder is laid out as docs/building.md says', () => {
  const features = inside('.').folders.filter((name) => name !== 'Common');
  expect(features.flatMap((feature) => [...faultsOf(feature)])).toEqual([]);
});
