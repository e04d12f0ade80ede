/** The app's own code that can run before any feature is opened: all that the entry and the home page lead to. */
import { build, type Plugin } from 'esbuild';

const ROOTS = ['./index.ts', './src/components/Home/Home.tsx'];

/** The tables of scenes, of films and of texts. What they import late is only loaded with `loadFeatureTexts`. */
const TABLE = /[\\/](scenes\w*|moduleScenes|Films[\\/]index|locales[\\/]tables)\.ts$/;

const upToTheScenes: Plugin = {
  name: 'up to the scenes',
  setup: ({ onResolve }) =>
    onResolve({ filter: /./ }, ({ path, kind, importer }) => {
      const isLater = kind === 'dynamic-import' && TABLE.test(importer);
      const isOwnCode = /^(\.|@\/)/.test(path) && !/\/generated\/|\.(?!tsx?$)\w+$/.test(path);
      return isLater || !isOwnCode ? { external: true } : undefined;
    }),
};

/** As one text, without types, comments and whatever the start does not use; the browser's, then the phones'. */
export async function startCode(): Promise<string> {
  const builds = ['web', 'native'].map((platform) =>
    build({
      stdin: { contents: ROOTS.map((root) => `export * from '${root}';`).join('\n'), resolveDir: '.' },
      bundle: true,
      write: false,
      format: 'esm',
      jsx: 'automatic',
      minifyWhitespace: true,
      resolveExtensions: [`.${platform}.tsx`, `.${platform}.ts`, '.tsx', '.ts'],
      plugins: [upToTheScenes],
      logLevel: 'silent',
    }),
  );
  return (await Promise.all(builds)).map(({ outputFiles }) => outputFiles[0]!.text).join('\n');
}
