/*
 * Guards the joined scene table: its keys are compared with the scene keys of the app, and each
 * row's source path with the file on disk.
 */
import { existsSync, readFileSync } from 'node:fs';
import { expect, test, vi } from 'vitest';
import { keysWithoutScreen, NavigationScenes } from '@/navigation/NavigationScenes';
import { sceneRows } from './sceneTable';

vi.mock('@/theme', async () => ({ ...(await import('@/theme/Colors')), ...(await import('@/theme/Themes')) }));

test('every scene key that anything can open has exactly one row', () => {
  const without: string[] = ['root', ...keysWithoutScreen];
  const expected = new Set(Object.values(NavigationScenes).filter((key) => !without.includes(key)));
  const keys = sceneRows.map(({ key }) => key);
  expect(new Set(keys)).toEqual(expected);
  // The sets above are equal even when a key has two rows; the length tells them apart.
  expect(keys).toHaveLength(expected.size);
});

test('the source of a scene is the file that holds its screen', () => {
  const wrong = sceneRows.filter(({ source, screen }) => {
    const file = [`${source}.tsx`, `${source}.ts`].find(existsSync);
    // The loader is never run: its own text gives the export's name after `=> module.`.
    const name = String(screen).match(/=> module\.(\w+)/)?.[1] ?? '';
    return !file || !readFileSync(file, 'utf8').includes(`export const ${name}`);
  });
  expect(wrong.map(({ key, source }) => `${key}: ${source}`)).toEqual([]);
});
