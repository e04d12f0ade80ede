/** A lint rule: a file of the app imports only from its own floor and those below. `docs/building.md` shows them. */
import path from 'node:path';

const SOURCES = path.resolve(import.meta.dirname, '../src');
const FEATURES = 6;

/**
 * A folder's floor is its list's place counted from one. The empty list holds place six, the
 * number in FEATURES, so that the last list is floor seven and may import from features.
 */
const floors = [
  ['platform', 'theme', 'locales', 'config'],
  ['state', 'assets'],
  ['backend', 'telemetry'],
  ['navigation', 'catalogue'],
  ['components/Common'],
  [],
  ['app', 'components/AppNavigator', 'components/DrawerContent'],
];

/** The tree keeps the keys of scenes, so it may know what they look like. */
const knownEverywhere = ['navigation/sceneInputs'];

/**
 * For components/Login/Login.tsx the folder is components/Login. No list names it, so findIndex
 * gives -1, the sum is 0 and FEATURES takes its place. A path outside src begins with two dots,
 * matches nothing and gives undefined, which faultOf lets pass.
 */
const placeOf = (file) => {
  const inside = path.relative(SOURCES, file).replaceAll(path.sep, '/');
  const folder = inside.match(/^(components\/)?[^/.]+/)?.[0];
  return folder && { inside, folder, floor: floors.findIndex((names) => names.includes(folder)) + 1 || FEATURES };
};

const faultOf = (from, to, isType) => {
  if (!from || !to || from.folder === to.folder || (isType && knownEverywhere.includes(to.inside))) return undefined;
  if (to.floor > from.floor) return `${from.folder} lies on floor ${from.floor}, below ${to.folder}.`;
  // Between features, @/components/Menu passes because the path is the folder itself;
  // @/components/Menu/Menu does not.
  if (from.floor === FEATURES && to.floor === FEATURES && to.inside !== to.folder) {
    return `One feature takes from another only through '@/${to.folder}'.`;
  }
  return undefined;
};

const create = (context) => {
  const check = (node) => {
    const name = node.source?.value;
    // Packages are skipped, and so are exports that name no source.
    if (typeof name !== 'string' || !/^(@\/|\.)/.test(name)) return;
    const file = name.startsWith('@/') ? path.join(SOURCES, name.slice(2)) : path.join(context.filename, '..', name);
    const message = faultOf(placeOf(context.filename), placeOf(file), node.importKind === 'type');
    if (message) context.report({ node, message });
  };
  return {
    ImportDeclaration: check,
    ImportExpression: check,
    ExportNamedDeclaration: check,
    ExportAllDeclaration: check,
  };
};

export default { meta: { name: 'pelorin' }, rules: { floors: { create } } };
