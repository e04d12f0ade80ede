const config = require('../../../metro.config');

// A phone offers the steps of its pages to nobody; this build offers them to the tests.
const { resolveRequest } = config.resolver;
config.resolver.resolveRequest = (context, name, platform) =>
  name === '@/platform/stepsOnShow'
    ? { type: 'sourceFile', filePath: require.resolve('./stepsOnShow.ts') }
    : (resolveRequest ?? context.resolveRequest)(context, name, platform);

module.exports = config;
