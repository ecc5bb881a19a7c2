const { defineConfig } = require('eslint/config');
const expo = require('eslint-config-expo/flat');
const prettier = require('eslint-config-prettier');

const textLookUp = "CallExpression[callee.object.name='i18n'][callee.property.name=/^[tp]$/]";
const component = '/^([A-Z]|use[A-Z])/';

module.exports = defineConfig([
  { ignores: ['**/*.json', 'dist/**', 'android/**', 'ios/**'] },
  expo,
  prettier,
  {
    files: ['**/*.{ts,tsx}'],
    rules: {
      '@typescript-eslint/no-explicit-any': 'error',
      '@typescript-eslint/no-restricted-imports': [
        'error',
        {
          patterns: [
            { group: ['lodash', 'lodash/*'], allowTypeImports: true, message: 'Import it from "@/core/collections".' },
          ],
        },
      ],
      'no-restricted-syntax': [
        'error',
        ...[
          `:function[id.name=${component}]`,
          `VariableDeclarator[id.name=${component}] > ArrowFunctionExpression`,
        ].map(place => ({
          selector: `${place} ${textLookUp}`,
          message: 'A component takes its texts from "useTexts", to follow the language.',
        })),
      ],
      '@typescript-eslint/consistent-type-imports': ['error', { fixStyle: 'inline-type-imports' }],
      'import/order': [
        'error',
        {
          groups: [['builtin', 'external'], 'internal', ['parent', 'sibling', 'index']],
          pathGroups: [{ pattern: '@/**', group: 'internal' }],
          pathGroupsExcludedImportTypes: ['builtin'],
          'newlines-between': 'always',
          alphabetize: { order: 'asc', caseInsensitive: true },
        },
      ],
    },
  },
  {
    // These still keep the language in which they were first drawn. Take a folder out once it uses "useTexts".
    files: ['app/onboarding/**', 'app/search/**', 'app/components/media/**', 'app/components/shared/users/**'],
    rules: { 'no-restricted-syntax': 'off' },
  },
  { files: ['app/core/collections.ts'], rules: { '@typescript-eslint/no-restricted-imports': 'off' } },
]);
