/**
 * The drawing kit. Every picture of the app is a short file that puts these parts on a grid of its own:
 * a `Picture`, a ground, a `Person` (told what to wear, feel and do) and things around them.
 * A page's picture stands on a `Blob` (most often a `Stage`), a face in a `Portrait`; only films fill a frame.
 * Whoever comes back in a feature has their looks in its `cast`.
 * Colours come from `tints` (one for each feature) and `cloth`, so that all drawings are of one hand.
 * Everything is plain shapes and paths: no gradients, masks, filters or ids, which cheap phones draw badly.
 * `npm run pictures` shows the drawings on contact sheets.
 */
export * from './Animals';
export * from './At';
export * from './Captioned';
export * from './Elements';
export * from './Emblems';
export * from './Glyph';
export * from './Hands';
export * from './Head';
export * from './Home';
export * from './Household';
export * from './layouts';
export * from './Mark';
export * from './Nature';
export * from './palette';
export * from './Person';
export * from './Picture';
export * from './scenes';
export * from './shapes';
export * from './Signs';
export * from './Sounds';
export * from './Street';
export * from './Thinking';
export * from './Voices';
