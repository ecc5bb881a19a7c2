import type * as settingsModule from './settings';

type Settings = typeof settingsModule;

/** The settings are read when the module is. */
function readWith(environment: Record<string, string>): Settings {
  const before = process.env;
  process.env = { ...before, ...environment };
  try {
    return jest.requireActual<Settings>('./settings');
  } finally {
    process.env = before;
    jest.resetModules();
  }
}

const addresses = { EXPO_PUBLIC_API_URL: 'HTTP://api.example/v1', EXPO_PUBLIC_WEB_URL: 'https://web.example' };

it.each([
  ['production', ['EXPO_PUBLIC_API_URL', 'UPDATES_URL']],
  ['development', []],
])('a build for %s refuses of its addresses %j', (environment, refused) => {
  const { findPlainAddresses } = readWith({ EXPO_PUBLIC_ENVIRONMENT: environment, ...addresses });
  expect(findPlainAddresses({ UPDATES_URL: 'http://updates.example', OTHER: undefined })).toEqual(refused);
});
