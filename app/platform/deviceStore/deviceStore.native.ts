import AsyncStorage from '@react-native-async-storage/async-storage';
import { getRandomBytes } from 'expo-crypto';
import * as SecureStore from 'expo-secure-store';

import { createEncryptedStore } from './encryptedStore';

export const deviceStore = createEncryptedStore({
  texts: AsyncStorage,
  secrets: {
    getItem: SecureStore.getItemAsync,
    // A silent push may start the app on a locked iPhone, which then has to know its member.
    setItem: (key, text) => SecureStore.setItemAsync(key, text, { keychainAccessible: SecureStore.AFTER_FIRST_UNLOCK }),
  },
  randomBytes: getRandomBytes,
});
