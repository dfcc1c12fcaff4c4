module.exports = api => {
  const isWeb = api.caller(caller => caller?.platform === 'web');
  api.cache.using(() => isWeb);
  if (!isWeb) return { presets: ['babel-preset-expo'] };

  // In browsers, worklets run like other code and don't need their source as text.
  return {
    presets: [['babel-preset-expo', { worklets: false, reanimated: false }]],
    plugins: [['react-native-worklets/plugin', { omitNativeOnlyData: true }]],
  };
};
