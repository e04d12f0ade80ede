/** In a wide browser window the app stands in a column as wide as a large phone. */
export const COLUMN_WIDTH = 430;

const page = typeof window === 'undefined' ? { innerWidth: 380, innerHeight: 800 } : window;

export const windowSize = {
  width: Math.min(page.innerWidth, COLUMN_WIDTH),
  height: page.innerHeight,
};
