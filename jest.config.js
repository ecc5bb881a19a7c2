// These packages publish ES modules under the "react-native" condition, so the ui project must transform them.
const transformed = [
  '.pnpm|react-native|@react-native|@react-native-community|expo|@expo|@react-navigation|standard-navigation',
  'react-redux|redux|@redux-devtools|redux-thunk|immer|reselect|@shopify/flash-list|lottie-react-native|stream-chat|mixpanel-react-native|@noble|country-to-currency|yoga-layout',
].join('|');

// What plain Node can't read as it is published.
const transformedForNode = ['/node_modules/(?!(expo/virtual|@redux-devtools|@noble|country-to-currency|yoga-layout)/)'];

const moduleNameMapper = { '^@/(.*)$': '<rootDir>/app/$1' };

// Plain Node can't read pictures and fonts; a number stands for them, as in a phone's bundle.
const nodeModuleNameMapper = { '\\.(png|jpg|ttf)$': '<rootDir>/test/asset.js', ...moduleNameMapper };

// Tests of the running app, in a browser or on phones that Node stands in for.
const running = {
  testEnvironment: 'node',
  moduleNameMapper: nodeModuleNameMapper,
  transform: { '\\.tsx?$|/yoga-layout/': '<rootDir>/test/esbuild-transform.js', '\\.m?js$': 'babel-jest' },
  transformIgnorePatterns: transformedForNode,
};

/** @type {import('jest').Config} */
module.exports = {
  // Nobody watches a check: it tells of failures alone.
  reporters: [process.env.CI ? ['summary', { summaryThreshold: 0 }] : 'default', '<rootDir>/test/closing-line.js'],
  // Only for tests that hang: on a busy machine a first test waits long for its modules, and a browser for its turn.
  testTimeout: 120_000,
  projects: [
    {
      displayName: 'logic',
      testEnvironment: 'node',
      setupFiles: ['<rootDir>/test/globals.js'],
      testMatch: ['<rootDir>/{app,dev}/**/*.test.ts'],
      moduleNameMapper: nodeModuleNameMapper,
      transformIgnorePatterns: transformedForNode,
    },
    {
      displayName: 'ui',
      preset: 'jest-expo/ios',
      resolver: 'react-native-worklets/jest/resolver',
      setupFiles: ['react-native-gesture-handler/jestSetup', '<rootDir>/test/native-mocks.js'],
      testMatch: ['<rootDir>/{app,dev}/**/*.test.tsx'],
      moduleNameMapper,
      transformIgnorePatterns: [
        `/node_modules/(?!(${transformed}))`,
        '/node_modules/react-native-reanimated/plugin/',
        '/node_modules/@react-native/babel-preset/',
      ],
    },
    {
      ...running,
      displayName: 'e2e',
      globalSetup: '<rootDir>/e2e/prepareBrowser.ts',
      testMatch: ['<rootDir>/e2e/**/*.test.ts'],
      testPathIgnorePatterns: ['/node_modules/', '<rootDir>/e2e/phones/'],
    },
    { ...running, displayName: 'phones', testMatch: ['<rootDir>/e2e/phones/**/*.test.ts'] },
  ],
};
