/**
 * Cuts the browser's build into scripts. Left to itself, Metro puts all that any two screens share into one script,
 * which every start has to read and which grows with every feature. Here there are
 *
 * - the entry, with the language choice of a new phone;
 * - the start: the rest of the way to the home page;
 * - one for each feature, and one for whatever else is imported late, with all that it needs beyond those two.
 *
 * So a shared block stands in several scripts, and no script waits for another. Metro keeps the first copy it meets.
 */
const { createHash } = require('node:crypto');
const path = require('node:path');
const { Chunk } = require('@expo/metro-config/build/serializer/serializeChunks');

const ENTRY = ['index.ts', 'src/app/FirstQuestion.tsx'];
/** Each of these brings much with it, and the language choice needs none. */
const NOT_IN_ENTRY = ['src/navigation/router.ts', 'src/state/tree.ts', 'src/telemetry/index.ts'];
const START = [
  'src/app/MainComponent.tsx',
  'src/components/FRE/chooseLanguage.ts',
  'src/assets/images/SelectLanguage/SelectYourLanguage.tsx',
  ...['en-in', 'hi', 'kn'].map((locale) => `src/locales/generated/${locale}.ts`),
];

const importsOf = (graph, module, late) =>
  [...module.dependencies.values()]
    .filter(({ data }) => Boolean(data.data.asyncType) === late)
    .flatMap(({ absolutePath }) => graph.dependencies.get(absolutePath) ?? []);

/** These modules and all that must be there for them to run, but for what is there already. */
function withImports(graph, modules, there) {
  const all = new Set(modules.filter((module) => !there.has(module)));
  for (const module of all) for (const one of importsOf(graph, module, false)) if (!there.has(one)) all.add(one);
  return all;
}

function ownScript(module, root) {
  const file = path.relative(root, module.path).replaceAll(path.sep, '/');
  return file.match(/^(?:src\/components|node_modules)\/([^/]+)/)?.[1] ?? path.parse(file).name;
}

/** The modules of every script by its name, and the script to fetch for each module that is imported late. */
function cut(graph, root) {
  const named = (file) => {
    const module = graph.dependencies.get(path.join(root, file));
    if (!module) throw new Error(`${file} is no part of the app any more. Say so in tools/webScripts.js.`);
    return module;
  };
  const entry = withImports(graph, ENTRY.map(named), new Set());
  const stray = NOT_IN_ENTRY.find((file) => entry.has(named(file)));
  if (stray) throw new Error(`The language choice imports ${stray}, and a new phone would have to wait for it.`);
  const start = withImports(graph, START.map(named), entry);
  const scripts = new Map(Object.entries({ entry, start }));
  const both = new Set([...entry, ...start]);

  const scriptOf = new Map();
  for (const importer of graph.dependencies.values()) {
    for (const module of importsOf(graph, importer, true)) {
      const name = entry.has(module) ? 'entry' : start.has(module) ? 'start' : ownScript(module, root);
      const needed = withImports(graph, [module], entry.has(importer) ? entry : both);
      scriptOf.set(module.path, name);
      scripts.set(name, new Set([...(scripts.get(name) ?? []), ...needed]));
    }
  }
  return { scripts, scriptOf };
}

/** Scripts name each other, so a change in any gives new names to all. */
function versionOf(modules, { createModuleId }) {
  const hash = createHash('md5');
  for (const module of modules) {
    const ids = [module.path, ...[...module.dependencies.values()].map(({ absolutePath }) => absolutePath)];
    hash.update(`${ids.filter(Boolean).map((file) => createModuleId(file))} ${module.output[0].data.code}`);
  }
  return hash.digest('hex');
}

/** Wraps Expo's serializer, which still does all the rest: phones, the development server, pictures and fonts. */
exports.withWebScripts = (serialize, serializer) => async (entryFile, preModules, graph, options) => {
  const { serializerOptions } = options;
  if (graph.transformOptions.platform !== 'web' || !serializerOptions?.splitChunks) {
    return serialize(entryFile, preModules, graph, options);
  }
  const inOnePiece = { ...options, serializerOptions: { ...serializerOptions, splitChunks: false } };
  const output = await serialize(entryFile, preModules, graph, inOnePiece);

  const { scripts, scriptOf } = cut(graph, options.projectRoot);
  const version = versionOf([...preModules, ...graph.dependencies.values()], options);
  const chunks = new Map();
  const files = new Map();
  for (const [name, modules] of scripts) {
    const isEntry = name === 'entry';
    const chunk = new Chunk(isEntry ? entryFile : `/${name}.js`, modules, graph, options, !isEntry, false, isEntry);
    if (isEntry) chunk.preModules = new Set(preModules);
    chunks.set(name, chunk);
    files.set(chunk, `_expo/static/js/web/${name}-${version}.js`);
  }
  const chunkOf = new Map([...scriptOf].map(([file, name]) => [file, chunks.get(name)]));
  const written = await Promise.all(
    [...chunks.values()].map((chunk) => chunk.serializeToAssetsAsync(serializer, chunkOf, files, serializerOptions)),
  );
  const others = output.artifacts.filter(({ type }) => type !== 'js' && type !== 'map');
  return { ...output, artifacts: [...written.flat(), ...others] };
};
