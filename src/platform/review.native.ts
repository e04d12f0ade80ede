import * as StoreReview from 'expo-store-review';

/** The store decides whether the person sees its question, and tells nobody. */
export async function requestReview(): Promise<void> {
  if (await StoreReview.isAvailableAsync()) await StoreReview.requestReview();
}
