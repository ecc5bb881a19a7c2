import { getRandomValues } from 'expo-crypto';

// Libraries ask for secure random values as a browser gives them, and a phone's engine has none of its own.
if (!globalThis.crypto) {
  Object.assign(globalThis, { crypto: { getRandomValues: (values: Uint8Array) => getRandomValues(values) } });
}
