const path = require('node:path');
const { getDefaultConfig } = require('expo/metro-config');
const { withWebScripts } = require('./tools/webScripts');

const config = getDefaultConfig(__dirname);

// A setting is written into the code that asks for it. With another one, that code must not come from the cache.
const settings = Object.entries(process.env).filter(([name]) => name.startsWith('EXPO_PUBLIC_'));
config.cacheVersion += settings.sort().join();

// A module runs when something of it is first used, not when it is named: most of the app is not needed to open it.
config.transformer.getTransformOptions = async () => ({
  transform: { experimentalImportSupport: true, inlineRequires: true },
});

// The package offers its parser only with a document model and a second table of entities, which the app never uses.
const parser = path.join(path.dirname(require.resolve('htmlparser2')), 'Parser.js');
config.resolver.resolveRequest = (context, name, platform) =>
  name === 'htmlparser2' ? { type: 'sourceFile', filePath: parser } : context.resolveRequest(context, name, platform);

// The texts of the documents.
config.resolver.assetExts.push('md');

config.serializer.customSerializer = withWebScripts(config.serializer.customSerializer, config.serializer);

module.exports = config;
