const { getDefaultConfig } = require('expo/metro-config');

const config = getDefaultConfig(__dirname);
config.resolver.assetExts.push('wasm', 'woff2');
config.resolver.blockList = [config.resolver.blockList, /scripts\/art\/node_modules\/.*/].flat();

module.exports = config;
