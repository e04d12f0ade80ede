const { getDefaultConfig } = require('expo/metro-config');
const { withWebScripts } = require('./tools/webScripts');

const config = getDefaultConfig(__dirname);

// A module runs when something of it is first used, not when it is named: most of the app is not needed to open it.
config.transformer.getTransformOptions = async () => ({
  transform: { experimentalImportSupport: true, inlineRequires: true },
});

config.serializer.customSerializer = withWebScripts(config.serializer.customSerializer, config.serializer);

module.exports = config;
