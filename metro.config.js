const { createHash } = require('node:crypto');
const { readdirSync } = require('node:fs');
const { join } = require('node:path');
const { getDefaultConfig } = require('expo/metro-config');

const config = getDefaultConfig(__dirname);
config.resolver.assetExts.push('wasm', 'woff2');
config.resolver.blockList = [config.resolver.blockList, /scripts\/art\/node_modules\/.*/].flat();

// Build settings are compiled into the bundle, so they have to be part of the cache key.
const settings = Object.entries(process.env)
  .filter(([name]) => name.startsWith('EXPO_PUBLIC_'))
  .sort();
config.cacheVersion = createHash('sha256').update(JSON.stringify(settings)).digest('hex');

// `preloadScreens` loads these while the device is idle. Their imports run then, not on render.
const PRELOADED = ['app/screens/fasting', 'app/ui/bars', 'app/ui/lists'];
const blockList = Object.fromEntries(
  PRELOADED.map(folder => join(__dirname, folder)).flatMap(folder =>
    readdirSync(folder, { recursive: true }).map(file => [join(folder, file), true]),
  ),
);

// Runs other modules when they are first used, so that the launch doesn't wait for them.
const { getTransformOptions } = config.transformer;
config.transformer.getTransformOptions = async (...build) => {
  const options = await getTransformOptions(...build);
  return { ...options, transform: { ...options.transform, inlineRequires: { blockList } } };
};

// In development, the bundler also serves the local back end.
config.server.enhanceMiddleware = bundler => {
  const localBackEnd = Promise.all([
    import('./devserver/devServer.mjs'),
    import('./scripts/lib/serverConfig.mjs'),
  ]).then(([{ createDevServer }, { readServerConfig }]) => createDevServer(readServerConfig()));
  return async (req, res, next) => {
    const handleRequest = await localBackEnd;
    if (!(await handleRequest(req, res))) bundler(req, res, next);
  };
};

module.exports = config;
