/**
 * The app's icons on a grid of 24, so that no icon font has to be loaded before the first screen can show.
 * `outlines` are drawn with a round line 2 thick, `solids` are filled as well.
 */
const solids = {
  play: 'M8 5.5v13l10.5-6.5z',
  pause: 'M8 6v12M16 6v12M7.5 6h1v12h-1zM15.5 6h1v12h-1z',
  stop: 'M7 7h10v10H7z',
} as const;

/**
 * Strokes without a fill, so a path may stay open. A dot is a line of length .01, as in 'M12
 * 8h.01': the round cap of Icon turns it into a spot as wide as the stroke. A full circle takes
 * two half arcs, because an arc that ends where it starts draws nothing.
 */
const outlines = {
  'chevron-left': 'M14.5 5.5L8 12l6.5 6.5',
  'chevron-right': 'M9.5 5.5L16 12l-6.5 6.5',
  'chevron-down': 'M5.5 9l6.5 6.5L18.5 9',
  'chevron-up': 'M5.5 15L12 8.5l6.5 6.5',
  close: 'M6 6l12 12M18 6L6 18',
  menu: 'M4 6.5h16M4 12h16M4 17.5h16',
  home: 'M3.5 11.5L12 4l8.5 7.5M6 9.5V20h12V9.5M10 20v-5.5h4V20',
  check: 'M4.5 12.5l5 5L19.5 7',
  plus: 'M12 5v14M5 12h14',
  minus: 'M5 12h14',
  replay: 'M5 5v4.5h4.5M5.3 9.5a7.5 7.5 0 1 1-.7 4.5',
  'skip-back': 'M18 6v12l-8.5-6zM6 6v12',
  'skip-forward': 'M6 6v12l8.5-6zM18 6v12',
  edit: 'M4 20l1-4.5L16 4.5l3.5 3.5L8.5 19zM13.5 7l3.5 3.5',
  delete: 'M4 7h16M9 7V4h6v3M6 7l1 13h10l1-13M10 11v5M14 11v5',
  phone:
    'M5 4h4l1.7 4.5-2.2 1.7a12 12 0 0 0 5.3 5.3l1.7-2.2L20 15v4a1.5 1.5 0 0 1-1.7 1.5A16 16 0 0 1 3.5 5.7 1.5 1.5 0 0 1 5 4z',
  globe: 'M3.5 12a8.5 8.5 0 1 0 17 0a8.5 8.5 0 1 0-17 0M3.5 12h17M12 3.5c-5 5-5 12 0 17M12 3.5c5 5 5 12 0 17',
  lock: 'M5.5 11h13v9h-13zM8 11V8a4 4 0 0 1 8 0v3M12 14.5v2',
  info: 'M3.5 12a8.5 8.5 0 1 0 17 0a8.5 8.5 0 1 0-17 0M12 11.5V16M12 8h.01',
  help: 'M3.5 12a8.5 8.5 0 1 0 17 0a8.5 8.5 0 1 0-17 0M9.7 9.7a2.3 2.3 0 1 1 3.5 2c-.9.6-1.2 1-1.2 1.8M12 16.5h.01',
  warning: 'M12 4L2.8 19.5h18.4zM12 10v4.5M12 17h.01',
  calendar: 'M4 6h16v14H4zM4 10.5h16M8 3.5V7M16 3.5V7M8 14h.01M12 14h.01M16 14h.01M8 17h.01M12 17h.01',
  clock: 'M3.5 12a8.5 8.5 0 1 0 17 0a8.5 8.5 0 1 0-17 0M12 7v5l3.5 2',
  mic: 'M12 3.5a3 3 0 0 1 3 3v5a3 3 0 0 1-6 0v-5a3 3 0 0 1 3-3zM5.5 11.5a6.5 6.5 0 0 0 13 0M12 18v3',
  user: 'M8 8a4 4 0 1 0 8 0a4 4 0 1 0-8 0M4.5 20.5c.5-8 14.5-8 15 0',
  chat: 'M4 5h16v11.5h-9L6.5 20.5v-4H4zM8 9.5h8M8 12.5h5',
  logout: 'M13 4H5v16h8M9.5 12H20.5M16.5 8l4 4-4 4',
  'external-link': 'M10.5 5.5H5v13.5h13.5v-5.5M14 4.5h5.5V10M19.5 4.5L11 13',
  file: 'M6 3.5h8l4.5 4.5v12.5H6zM13.5 3.5V8.5h5M9 12.5h6M9 16h6',
  video: 'M3.5 6.5h12v11h-12zM15.5 10.5l5-3v9l-5-3',
  square: 'M4.5 4.5h15v15h-15z',
  'square-check': 'M4.5 4.5h15v15h-15zM8 12.3l2.8 2.8L16 9.5',
} as const;

/**
 * Derived from the keys of both tables, so a new entry there becomes a valid name without a change
 * here.
 */
export type IconName = keyof typeof outlines | keyof typeof solids;

/**
 * The solids are spread last: a name present in both tables would take its path from there.
 */
export const iconPaths: Record<IconName, string> = { ...outlines, ...solids };
/**
 * Decides the fill in Icon by table membership: 'play' gives true and is filled with the icon's
 * colour, 'home' gives false and gets 'none'.
 */
export const isSolid = (name: IconName) => name in solids;
