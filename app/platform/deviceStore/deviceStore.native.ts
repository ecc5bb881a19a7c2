import AsyncStorage from '@react-native-async-storage/async-storage';
import { getRandomBytes } from 'expo-crypto';
import * as SecureStore from 'expo-secure-store';

import { createEncryptedStore } from './encryptedStore';

export const deviceStore = createEncryptedStore({
  texts: AsyncStorage,
  secrets: { getItem: SecureStore.getItemAsync, setItem: SecureStore.setItemAsync },
  randomBytes: getRandomBytes,
});
