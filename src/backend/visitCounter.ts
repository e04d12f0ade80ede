import { ASYNC_KEYS, retrieveNumber, storeData } from './phoneStorage';

async function countVisit() {
  const visits = (await retrieveNumber(ASYNC_KEYS.NUM_VISIT)) ?? 0;
  await storeData(ASYNC_KEYS.NUM_VISIT, String(visits + 1));
}

/** Counts a visit without keeping anybody waiting. A visit that cannot be counted is let go. */
export function visitCounterUtility(): void {
  countVisit().catch(() => undefined);
}
