import { defineConfig, globalIgnores } from 'eslint/config';
import expo from 'eslint-config-expo/flat.js';

// Layers may only import from the layers before them.
const layers = [
  './platform',
  './framework',
  './app/locales',
  './app/assets',
  './app/state',
  './app/ui',
  './app/screens',
  './app/shell',
];

const zones = layers.slice(0, -1).map((target, index) => ({
  target,
  from: layers.slice(index + 1),
  message: 'A layer may only import from those above it in CONTRIBUTING.md.',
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
      // Supported by browsers and Node, but not by Hermes.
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
          message: 'Write the keys directly: misspelt ones are not detected in a spread object.',
        },
        {
          selector: 'CallExpression[callee.object.name=StyleSheet] Property[key.name=direction]',
          message: 'Browsers ignore it during development: use `leftToRight`.',
        },
        {
          selector: 'Property[key.name=height] > Literal[value>0][value<1]',
          message: 'Some of these lines are invisible: use `StyleSheet.hairlineWidth`.',
        },
        {
          selector: 'JSXAttribute[name.name=maxFontSizeMultiplier]',
          message:
            'Browsers ignore it, and Android still scales the line height: use `maxFontScale` or `useAutoSizeStyle`.',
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
    // The packages for creating the artwork are installed separately.
    files: ['scripts/art/**'],
    rules: { 'import/no-unresolved': 'off' },
  },
  {
    // Playwright's `use` isn't a React Hook.
    files: ['tests/**'],
    rules: { 'react-hooks/rules-of-hooks': 'off' },
  },
  {
    // Tests are never imported, so they can't be part of a cycle. Checking them takes a minute.
    files: ['tests/**', '**/*.test.*'],
    rules: { 'import/no-cycle': 'off' },
  },
  {
    // Metro bundles images and fonts that are loaded with `require`.
    files: ['app/assets/**'],
    rules: { '@typescript-eslint/no-require-imports': 'off' },
  },
]);
