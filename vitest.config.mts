import { resolve } from 'node:path';
import { defineConfig } from 'vitest/config';

const ASSET = /\brequire\(('[^']+\.(?:webp|png|ttf|mp4)')\)/g;

export default defineConfig({
  plugins: [
    {
      // Pictures and fonts stand for their own paths here: Metro isn't there to bundle them.
      name: 'asset-paths',
      enforce: 'pre',
      transform: code => (code.includes('require(') ? code.replace(ASSET, '$1') : undefined),
    },
  ],
  define: { __DEV__: 'true' },
  resolve: {
    alias: [
      { find: /^react-native$/, replacement: 'react-native-web' },
      { find: /^@\//, replacement: `${resolve('.')}/` },
    ],
    // The browser variant of a platform module is the one that runs outside a phone.
    extensions: ['.web.tsx', '.web.ts', '.tsx', '.ts', '.mjs', '.js', '.json'],
  },
  test: {
    include: ['{app,framework,platform,devserver,scripts}/**/*.test.{ts,tsx,mjs}'],
    environment: 'node',
    testTimeout: 60_000,
    // Packages that name their files without endings, as only bundlers understand.
    server: { deps: { inline: [/@react-navigation/, /react-native/] } },
  },
});
