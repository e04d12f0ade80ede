/*
 * Does nothing on phones, so callers need no platform check.
 */
import type { Address } from './address.types';

export const askedScene: Address['askedScene'] = () => undefined;

export const followAddress: Address['followAddress'] = () => {};
