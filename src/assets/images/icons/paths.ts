/**
 * The app's icons on a grid of 24, so that no icon font has to be loaded before the first screen can show.
 * `outlines` are drawn with a round line 2 thick, `solids` are filled as well.
 */
const solids = {
  play: 'M8 5.5v13l10.5-6.5z',
  pause: 'M8 6v12M16 6v12M7.5 6h1v12h-1zM15.5 6h1v12h-1z',
  stop: 'M7 7h10v10H7z',
  more: 'M11.3 5a.7.7 0 1 0 1.4 0a.7.7 0 1 0-1.4 0M11.3 12a.7.7 0 1 0 1.4 0a.7.7 0 1 0-1.4 0M11.3 19a.7.7 0 1 0 1.4 0a.7.7 0 1 0-1.4 0',
  'star-filled': 'M12 3.5l2.6 5.4 5.9.8-4.3 4.1 1.1 5.9-5.3-2.9-5.3 2.9 1.1-5.9-4.3-4.1 5.9-.8z',
  'heart-filled': 'M12 20C7 16.2 3.5 13 3.5 9.2A4.5 4.5 0 0 1 12 7a4.5 4.5 0 0 1 8.5 2.2C20.5 13 17 16.2 12 20z',
  'bookmark-filled': 'M7 4h10v16l-5-4-5 4z',
} as const;

const outlines = {
  'chevron-left': 'M14.5 5.5L8 12l6.5 6.5',
  'chevron-right': 'M9.5 5.5L16 12l-6.5 6.5',
  'chevron-down': 'M5.5 9l6.5 6.5L18.5 9',
  'chevron-up': 'M5.5 15L12 8.5l6.5 6.5',
  close: 'M6 6l12 12M18 6L6 18',
  menu: 'M4 6.5h16M4 12h16M4 17.5h16',
  home: 'M3.5 11.5L12 4l8.5 7.5M6 9.5V20h12V9.5M10 20v-5.5h4V20',
  back: 'M20 12H4.5M11 5.5L4.5 12l6.5 6.5',
  forward: 'M4 12h15.5M13 5.5l6.5 6.5-6.5 6.5',
  check: 'M4.5 12.5l5 5L19.5 7',
  plus: 'M12 5v14M5 12h14',
  minus: 'M5 12h14',
  replay: 'M5 5v4.5h4.5M5.3 9.5a7.5 7.5 0 1 1-.7 4.5',
  undo: 'M8.5 5L4 9.5 8.5 14M4 9.5h10a5 5 0 0 1 0 10h-4',
  'skip-back': 'M18 6v12l-8.5-6zM6 6v12',
  'skip-forward': 'M6 6v12l8.5-6zM18 6v12',
  edit: 'M4 20l1-4.5L16 4.5l3.5 3.5L8.5 19zM13.5 7l3.5 3.5',
  delete: 'M4 7h16M9 7V4h6v3M6 7l1 13h10l1-13M10 11v5M14 11v5',
  share:
    'M8.3 10.7l7.4-3.9M8.3 13.3l7.4 3.9M3.5 12a2.5 2.5 0 1 0 5 0a2.5 2.5 0 1 0-5 0M15.5 5.5a2.5 2.5 0 1 0 5 0a2.5 2.5 0 1 0-5 0M15.5 18.5a2.5 2.5 0 1 0 5 0a2.5 2.5 0 1 0-5 0',
  phone:
    'M5 4h4l1.7 4.5-2.2 1.7a12 12 0 0 0 5.3 5.3l1.7-2.2L20 15v4a1.5 1.5 0 0 1-1.7 1.5A16 16 0 0 1 3.5 5.7 1.5 1.5 0 0 1 5 4z',
  mail: 'M3.5 5.5h17v13h-17zM4 6.5l8 6.5 8-6.5',
  globe: 'M3.5 12a8.5 8.5 0 1 0 17 0a8.5 8.5 0 1 0-17 0M3.5 12h17M12 3.5c-5 5-5 12 0 17M12 3.5c5 5 5 12 0 17',
  lock: 'M5.5 11h13v9h-13zM8 11V8a4 4 0 0 1 8 0v3M12 14.5v2',
  unlock: 'M5.5 11h13v9h-13zM8 11V7.5a4 4 0 0 1 7.7-1.5M12 14.5v2',
  star: solids['star-filled'],
  heart: solids['heart-filled'],
  bookmark: solids['bookmark-filled'],
  info: 'M3.5 12a8.5 8.5 0 1 0 17 0a8.5 8.5 0 1 0-17 0M12 11.5V16M12 8h.01',
  help: 'M3.5 12a8.5 8.5 0 1 0 17 0a8.5 8.5 0 1 0-17 0M9.7 9.7a2.3 2.3 0 1 1 3.5 2c-.9.6-1.2 1-1.2 1.8M12 16.5h.01',
  warning: 'M12 4L2.8 19.5h18.4zM12 10v4.5M12 17h.01',
  search: 'M4 10.5a6.5 6.5 0 1 0 13 0a6.5 6.5 0 1 0-13 0M15.3 15.3L20.5 20.5',
  calendar: 'M4 6h16v14H4zM4 10.5h16M8 3.5V7M16 3.5V7M8 14h.01M12 14h.01M16 14h.01M8 17h.01M12 17h.01',
  clock: 'M3.5 12a8.5 8.5 0 1 0 17 0a8.5 8.5 0 1 0-17 0M12 7v5l3.5 2',
  sort: 'M7.5 5v14M4 15.5L7.5 19l3.5-3.5M16.5 19V5M13 8.5L16.5 5 20 8.5',
  filter: 'M4 6h16M7 12h10M10 18h4',
  list: 'M9 6h11M9 12h11M9 18h11M4.5 6h.01M4.5 12h.01M4.5 18h.01',
  mic: 'M12 3.5a3 3 0 0 1 3 3v5a3 3 0 0 1-6 0v-5a3 3 0 0 1 3-3zM5.5 11.5a6.5 6.5 0 0 0 13 0M12 18v3',
  send: 'M20.5 3.5L3.5 10l7 3.5 3.5 7zM10.5 13.5l4-4',
  save: 'M4.5 4.5h11.5l3.5 3.5v11.5h-15zM8 4.5V9h7V4.5M8 19.5V14h8v5.5',
  bell: 'M5 17h14l-1.8-2.7V10a5.2 5.2 0 0 0-10.4 0v4.3zM10 20a2.3 2.3 0 0 0 4 0',
  user: 'M8 8a4 4 0 1 0 8 0a4 4 0 1 0-8 0M4.5 20.5c.5-8 14.5-8 15 0',
  users:
    'M5.5 8.5a3.5 3.5 0 1 0 7 0a3.5 3.5 0 1 0-7 0M2.5 19.5c.5-7 12.5-7 13 0M15 5.2a3.5 3.5 0 0 1 0 6.6M18 14.5c2 .8 3.3 2.5 3.5 5',
  face: 'M3.5 12a8.5 8.5 0 1 0 17 0a8.5 8.5 0 1 0-17 0M9 10h.01M15 10h.01M8.5 14.5c1.8 2.3 5.2 2.3 7 0',
  chat: 'M4 5h16v11.5h-9L6.5 20.5v-4H4zM8 9.5h8M8 12.5h5',
  settings:
    'M4 7h8M18 7h2M4 17h2M12 17h8M12.5 7a2.5 2.5 0 1 0 5 0a2.5 2.5 0 1 0-5 0M6.5 17a2.5 2.5 0 1 0 5 0a2.5 2.5 0 1 0-5 0',
  logout: 'M13 4H5v16h8M9.5 12H20.5M16.5 8l4 4-4 4',
  'external-link': 'M10.5 5.5H5v13.5h13.5v-5.5M14 4.5h5.5V10M19.5 4.5L11 13',
  download: 'M12 4v11.5M7 11l5 5 5-5M4.5 20h15',
  upload: 'M12 16V4.5M7 9l5-5 5 5M4.5 20h15',
  file: 'M6 3.5h8l4.5 4.5v12.5H6zM13.5 3.5V8.5h5M9 12.5h6M9 16h6',
  image: 'M4 5h16v14H4zM4 16l4.5-4.5 4.5 4.5 2.5-2.5L20 18M14.5 9.5h.01',
  video: 'M3.5 6.5h12v11h-12zM15.5 10.5l5-3v9l-5-3',
  volume: 'M4 9.5h3.5L12 5.5v13l-4.5-4H4zM15.5 9a4.5 4.5 0 0 1 0 6M18 6.5a8 8 0 0 1 0 11',
  fullscreen: 'M4.5 9V4.5H9M15 4.5h4.5V9M19.5 15v4.5H15M9 19.5H4.5V15',
  eye: 'M2.5 12c4.5-8 14.5-8 19 0c-4.5 8-14.5 8-19 0zM9.5 12a2.5 2.5 0 1 0 5 0a2.5 2.5 0 1 0-5 0',
  'eye-off': 'M2.5 12c4.5-8 14.5-8 19 0c-4.5 8-14.5 8-19 0zM5 19.5L19 4.5',
  offline: 'M3 9.5a13.5 13.5 0 0 1 18 0M6.5 13.5a8 8 0 0 1 11 0M12 18h.01M4.5 20L19.5 4',
  circle: 'M3.5 12a8.5 8.5 0 1 0 17 0a8.5 8.5 0 1 0-17 0',
  'circle-check': 'M3.5 12a8.5 8.5 0 1 0 17 0a8.5 8.5 0 1 0-17 0M8 12.3l2.8 2.8L16 9.5',
  'circle-dot': 'M3.5 12a8.5 8.5 0 1 0 17 0a8.5 8.5 0 1 0-17 0M10.5 12a1.5 1.5 0 1 0 3 0a1.5 1.5 0 1 0-3 0M11.5 12h1',
  square: 'M4.5 4.5h15v15h-15z',
  'square-check': 'M4.5 4.5h15v15h-15zM8 12.3l2.8 2.8L16 9.5',
} as const;

export type IconName = keyof typeof outlines | keyof typeof solids;

export const iconPaths: Record<IconName, string> = { ...outlines, ...solids };
export const isSolid = (name: IconName) => name in solids;
