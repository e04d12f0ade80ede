/*
 * Compares two text sizes in each language, with the locale set through a mock.
 */
import { expect, it, vi } from 'vitest';

const reader = vi.hoisted(() => ({ locale: '' }));
vi.mock('@/locales', () => ({ GetCurrentLocale: () => reader.locale }));
vi.mock('react-native', () => ({ StyleSheet: { create: (styles: object) => styles } }));

it.each(['en-in', 'hi', 'kn'])('the body is larger than the small print, in %s', async (locale) => {
  reader.locale = locale;
  // Sizes are worked out on import; without this, later locales would reuse the first one's.
  vi.resetModules();
  const { text } = await import('./styles');
  expect(text.body.fontSize).toBeGreaterThan(text.small.fontSize);
});
