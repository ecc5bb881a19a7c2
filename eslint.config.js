const { defineConfig } = require('eslint/config');
const expo = require('eslint-config-expo/flat');
const prettier = require('eslint-config-prettier');

const textLookUps = [
  "CallExpression[callee.object.name='i18n'][callee.property.name=/^[tp]$/]",
  'CallExpression[callee.name=/^(getLocaleTimeForFeed|getFormattedDateAndTime|translateDate|getDayAndMonth)$/]',
];
const oneImage = 'Screens show pictures with "@/components/media/Image".';
const component = '/^([A-Z]|use[A-Z])/';

const restrictions = [
  ...[`:function[id.name=${component}]`, `VariableDeclarator[id.name=${component}] > ArrowFunctionExpression`].flatMap(
    place =>
      textLookUps.map(lookUp => ({
        selector: `${place} ${lookUp}`,
        message: 'A component takes its texts from "useTexts", to follow the language.',
      })),
  ),
  {
    selector: ':not(VariableDeclarator) > CallExpression[callee.name="useRef"]',
    message: 'A ref needs a name of its own: the compiler would make one inside of another value only once.',
  },
  {
    selector: 'JSXOpeningElement[name.name=/^(ScrollView|FlatList|FlashList)$/] > JSXAttribute[name.name="horizontal"]',
    message: 'What scrolls sideways takes its props from "@/components/kit/layout/sideways".',
  },
];

/** Words as members read them; keys, names of glyphs and the like have neither a blank nor a capital at their start. */
const words = '/^[A-Z][a-z]|[a-z] [A-Za-z]/';
const wordy = '/(text|title|label|placeholder|header)$/i';
const englishTexts = [
  'JSXText[value=/[a-z]/]',
  'JSXElement > JSXExpressionContainer > Literal[value=/[a-z]/]',
  'JSXElement > JSXExpressionContainer > TemplateLiteral > TemplateElement[value.cooked=/[a-z]/]',
  `JSXAttribute[name.name=${wordy}] Literal[value=${words}]`,
  `Property[key.name=${wordy}] > Literal[value=${words}]`,
  `CallExpression[callee.property.name=/^(alert|showAlert)$/] > Literal[value=${words}]`,
].map(selector => ({ selector, message: 'Members read it in their language: texts stand in the catalogs.' }));

/** What the type checker finds too, and sooner. */
const knownToTypes = ['default', 'export', 'named', 'namespace', 'no-named-as-default-member', 'no-unresolved'];

module.exports = defineConfig([
  { ignores: ['**/*.json', 'dist/**', 'android/**', 'ios/**'] },
  expo,
  prettier,
  {
    files: ['**/*.{ts,tsx}'],
    rules: {
      ...Object.fromEntries(knownToTypes.map(rule => [`import/${rule}`, 'off'])),
      '@typescript-eslint/no-explicit-any': 'error',
      '@typescript-eslint/no-restricted-imports': [
        'error',
        {
          patterns: [
            { group: ['lodash', 'lodash/*'], allowTypeImports: true, message: 'Import it from "@/core/collections".' },
          ],
        },
      ],
      'no-restricted-syntax': ['error', ...restrictions],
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
    files: ['app/**/*.{ts,tsx}'],
    // The browser's stand-ins for a phone's own dialogs, and the one notice that is English for everybody.
    ignores: ['**/*.test.{ts,tsx}', 'app/{platform,telemetry,i18n}/**', 'app/root/navigators/ServicePausedNotice.tsx'],
    rules: { 'no-restricted-syntax': ['error', ...restrictions, ...englishTexts] },
  },
  {
    files: ['app/**/*.tsx'],
    // "Image" itself is made of them.
    ignores: ['app/components/{kit,media}/**'],
    rules: {
      'no-restricted-imports': [
        'error',
        {
          paths: [
            { name: 'react-native', importNames: ['Image', 'ImageBackground'], message: oneImage },
            { name: '@/components/kit/pictures/Picture', message: oneImage },
          ],
        },
      ],
    },
  },
  { files: ['app/core/collections.ts'], rules: { '@typescript-eslint/no-restricted-imports': 'off' } },
]);
