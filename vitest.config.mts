import { resolve } from 'node:path';
import { defineConfig } from 'vitest/config';

const ASSET_REQUIRE = /\brequire\(('[^']+\.(?:webp|png|ttf|mp4)')\)/g;

export default defineConfig({
  plugins: [
    {
      // Without Metro, images and fonts are replaced by their paths.
      name: 'asset-paths',
      enforce: 'pre',
      transform: code =>
        code.includes('require(') ? code.replace(ASSET_REQUIRE, '$1') : undefined,
    },
  ],
  define: { __DEV__: 'true' },
  resolve: {
    alias: [
      { find: /^react-native$/, replacement: 'react-native-web' },
      { find: /^@\//, replacement: `${resolve('.')}/` },
    ],
    // Tests use the browser variants of platform modules.
    extensions: ['.web.tsx', '.web.ts', '.tsx', '.ts', '.mjs', '.js', '.json'],
  },
  test: {
    include: ['{app,framework,platform,devserver,scripts}/**/*.test.{ts,tsx,mjs}'],
    environment: 'node',
    testTimeout: 60_000,
    // These packages import files without extensions, which only bundlers support.
    server: { deps: { inline: [/@react-navigation/, /react-native/] } },
  },
});
