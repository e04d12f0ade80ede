/** A browser has no store to ask for a review. */
export async function requestReview(): Promise<void> {}
