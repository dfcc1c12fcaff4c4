const { createHash } = require('node:crypto');
const { getDefaultConfig } = require('expo/metro-config');

const config = getDefaultConfig(__dirname);
config.resolver.assetExts.push('wasm', 'woff2');
config.resolver.blockList = [config.resolver.blockList, /scripts\/art\/node_modules\/.*/].flat();

// Build settings are written into the bundled code, which must not be reused for others.
const settings = Object.entries(process.env)
  .filter(([name]) => name.startsWith('EXPO_PUBLIC_'))
  .sort();
config.cacheVersion = createHash('sha256').update(JSON.stringify(settings)).digest('hex');

// A module runs when it is first needed, so that the start doesn't wait for every screen's code.
const { getTransformOptions } = config.transformer;
config.transformer.getTransformOptions = async (...build) => {
  const options = await getTransformOptions(...build);
  return { ...options, transform: { ...options.transform, inlineRequires: true } };
};

// While the app is developed, the local back end answers beside the bundler, on one address. `npm run
// dev` has one in a process of its own.
const address = process.env.LOCAL_BACK_END;
const localBackEnd = import('./devserver/devServer.mjs').then(({ createDevServer, createProxy }) =>
  address ? createProxy(address) : createDevServer(),
);
config.server.enhanceMiddleware = bundler => async (req, res, next) => {
  const answer = await localBackEnd;
  if (!(await answer(req, res))) bundler(req, res, next);
};

module.exports = config;
