/**
 * Measures the window once, on import; without one, 380 by 800 stands in.
 */
const page = typeof window === 'undefined' ? { innerWidth: 380, innerHeight: 800 } : window;

export const windowSize = { width: page.innerWidth, height: page.innerHeight };
