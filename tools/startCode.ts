/** The app's own code that can run before any feature is opened: all that leads to the home page, and that page. */
import { build, type Plugin } from 'esbuild';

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

/** Its files in the browser and on phones, and all as one text without types, comments and what is not used. */
export async function startCode(): Promise<{ files: string[]; code: string }> {
  const builds = ['web', 'native'].map((platform) =>
    build({
      entryPoints: ['index.ts'],
      bundle: true,
      write: false,
      metafile: true,
      format: 'esm',
      jsx: 'automatic',
      minifyWhitespace: true,
      resolveExtensions: [`.${platform}.tsx`, `.${platform}.ts`, '.tsx', '.ts'],
      plugins: [upToTheScenes],
      logLevel: 'silent',
    }),
  );
  const built = await Promise.all(builds);
  return {
    files: [...new Set(built.flatMap(({ metafile }) => Object.keys(metafile.inputs)))],
    code: built.map(({ outputFiles }) => outputFiles[0]!.text).join('\n'),
  };
}
