import { expect, test, vi } from 'vitest';
import { NavigationScenes } from './NavigationScenes';
import { sceneRows } from './sceneTable';

vi.mock('@/theme', async () => ({ Colors: (await import('@/theme/Colors')).Colors }));

test('every scene key that anything can open has exactly one row', () => {
  const without = [
    'root',
    'signUp',
    'main',
    'settings',
    'selfHelpList',
    'vaveViro',
    'sdlevel2Intro',
    'professionalConnectNoteSharingSessionInput',
    'barrierSixSocialSelection',
  ];
  const expected = new Set(Object.values(NavigationScenes).filter((key) => !without.includes(key)));
  const keys = sceneRows.map(({ key }) => key);
  expect(new Set(keys)).toEqual(expected);
  expect(keys).toHaveLength(expected.size);
});
