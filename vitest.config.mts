/*
 * Splits the tests into two projects that share the alias and the resolve order. An import without
 * an extension finds a .web.ts file before a .ts one, so the web variant is tested where both
 * exist. Journeys run concurrently after their own global setup, with longer time limits.
 */
import path from 'node:path';

import { defineConfig } from 'vitest/config';

export default defineConfig({
  resolve: {
    alias: { '@': path.resolve(import.meta.dirname, 'src') },
    extensions: ['.web.ts', '.ts', '.web.tsx', '.tsx', '.js', '.json'],
  },
  test: {
    projects: [
      {
        extends: true,
        test: {
          name: 'unit',
          include: ['src/**/*.test.ts', 'server/**/*.test.ts', 'tools/**/*.test.ts'],
          testTimeout: 20_000,
        },
      },
      {
        extends: true,
        test: {
          name: 'journeys',
          include: ['tests/journeys/**/*.test.ts'],
          globalSetup: 'tests/journeys/setUp.ts',
          testTimeout: 120_000,
          hookTimeout: 60_000,
          // What is typed reaches the phone's storage only once the typing has paused.
          expect: { poll: { timeout: 20_000 } },
          maxWorkers: 5,
          maxConcurrency: 2,
          sequence: { concurrent: true },
        },
      },
    ],
  },
});
