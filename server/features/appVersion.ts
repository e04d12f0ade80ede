/*
 * Tells an app whether its version is at least the oldest one that the settings still accept.
 */
import { z } from 'zod';

import { paths } from '../../src/backend/protocol';
import type { Feature } from '../http/calls';

/**
 * Compares runs of digits as numbers, so 1.10 comes after 1.9.
 */
const collator = new Intl.Collator('en', { numeric: true });

export const appVersion: Feature = {
  routes: [
    {
      method: 'POST',
      path: paths.appVersion,
      async answer({ services, json }) {
        const version = await json(z.string().regex(/^\d+(\.\d+)*$/, 'not a version'));
        const isValidappVersion = collator.compare(version, services.settings.oldestAppVersion) >= 0;
        return { body: { response: { isValidappVersion } } };
      },
    },
  ],
};
