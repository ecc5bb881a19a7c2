import { randomBytes } from 'node:crypto';

import { createEncryptedStore } from './encryptedStore';
import { DamagedTextError } from './types';

const createTexts = () => {
  const texts = new Map<string, string>();
  return {
    texts,
    getItem: async (key: string) => texts.get(key) ?? null,
    setItem: async (key: string, text: string) => void texts.set(key, text),
    removeItem: async (key: string) => void texts.delete(key),
  };
};

test('texts are locked, and a damaged one is told from a failing store', async () => {
  const files = createTexts();
  const secrets = createTexts();
  const open = () => createEncryptedStore({ texts: files, secrets, randomBytes });

  await open().set('user', 'דנה 🎉');
  expect(files.texts.get('user')).not.toContain('דנה');
  await expect(open().get('user')).resolves.toBe('דנה 🎉');
  await expect(open().get('misc')).resolves.toBeNull();

  await expect(
    createEncryptedStore({
      texts: files,
      secrets: { ...secrets, getItem: () => Promise.reject(new Error('locked phone')) },
      randomBytes,
    }).get('user'),
  ).rejects.toThrow('locked phone');

  // A backup brings the texts to a new phone, but not the secret.
  secrets.texts.clear();
  await expect(open().get('user')).rejects.toBeInstanceOf(DamagedTextError);
  files.texts.set('user', 'x');
  await expect(open().get('user')).rejects.toBeInstanceOf(DamagedTextError);
});
