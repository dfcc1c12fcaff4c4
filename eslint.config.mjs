import { defineConfig, globalIgnores } from 'eslint/config';
import expo from 'eslint-config-expo/flat.js';

// Rooms may only import from the rooms before them, so that what is low never knows what is high.
const layers = [
  './platform',
  './framework',
  './app/locales',
  './app/assets',
  './app/state/drafts.test.ts',
  './app/ui',
  './app/screens',
  './app/shell',
];

const zones = layers.slice(0, -1).map((target, index) => ({
  target,
  from: layers.slice(index + 1),
  message: 'A room imports only from those above it in CONTRIBUTING.md.',
}));

export default defineConfig([
  globalIgnores(['dist/*', '.expo/*', 'scripts/art/node_modules/*']),
  expo,
  {
    settings: {
      'import/resolver': { typescript: { project: './tsconfig.json' } },
    },
    rules: {
      'import/no-cycle': ['error', { ignoreExternal: true }],
      'import/no-restricted-paths': ['error', { zones }],
      'import/no-default-export': 'off',
      'no-console': ['error', { allow: ['warn', 'error'] }],
      eqeqeq: ['error', 'always'],
      // Browsers and Node have it, the phones' engine doesn't.
      'no-restricted-properties': ['error', { property: 'throwIfAborted' }],
    },
  },
  {
    files: ['**/*.ts', '**/*.tsx'],
    rules: {
      '@typescript-eslint/no-explicit-any': 'error',
      '@typescript-eslint/consistent-type-imports': ['error', { fixStyle: 'inline-type-imports' }],
      'no-restricted-syntax': [
        'error',
        {
          selector: 'ObjectExpression > SpreadElement > ObjectExpression',
          message: 'Write the keys plainly: nobody finds misspelt ones in here.',
        },
        {
          selector: 'CallExpression[callee.object.name=StyleSheet] Property[key.name=direction]',
          message: 'A browser drops it while the app is developed: use `leftToRight`.',
        },
        {
          selector: 'JSXAttribute[name.name=maxFontSizeMultiplier]',
          message:
            'Browsers ignore it, and Android’s lines grow on: use `largest` or `useTextSize`.',
        },
      ],
    },
  },
  {
    files: ['scripts/**', 'devserver/**', 'tests/**', '**/*.config.*', '**/*.bench.ts'],
    languageOptions: { globals: { process: 'readonly', Buffer: 'readonly', URL: 'readonly' } },
    rules: { 'no-console': 'off' },
  },
  {
    // The artwork's packages are installed only by whoever draws.
    files: ['scripts/art/**'],
    rules: { 'import/no-unresolved': 'off' },
  },
  {
    files: ['tests/**'],
    rules: { 'react-hooks/rules-of-hooks': 'off' },
  },
  {
    // Nothing imports a test, so no ring leads through one, and 200 vain searches take a minute.
    files: ['tests/**', '**/*.test.*'],
    rules: { 'import/no-cycle': 'off' },
  },
  {
    // The bundler takes pictures and fonts by require.
    files: ['app/assets/**'],
    rules: { '@typescript-eslint/no-require-imports': 'off' },
  },
]);
