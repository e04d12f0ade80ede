const { getDefaultConfig } = require('expo/metro-config');

const config = getDefaultConfig(__dirname);

// A module runs when something of it is first used, not when it is named: most of the app is not needed to open it.
config.transformer.getTransformOptions = async () => ({
  transform: { experimentalImportSupport: true, inlineRequires: true },
});

/**
 * In the browser, what several parts of the app share is one large script. The first script needs nothing of it, so
 * it runs first, while the other is still being read; `scriptsAreThere` tells the app when it may go on.
 */
const { customSerializer } = config.serializer;
config.serializer.customSerializer = async (...input) => {
  const output = await customSerializer(...input);
  const scripts = output.artifacts?.filter(({ type }) => type === 'js') ?? [];
  const shared = scripts.find(({ filename }) => filename.includes('__common'));
  const first = scripts.find(({ metadata }) => !metadata.isAsync && metadata.requires.includes(shared?.filename));
  if (first) {
    first.metadata.requires = first.metadata.requires.filter((name) => name !== shared.filename);
    shared.metadata.requires.push(first.filename);
  }
  return output;
};

module.exports = config;
