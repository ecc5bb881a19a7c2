import type { LocalFiles } from './types';

/** An iPhone's picker gives bare paths, and uploads name a file without its "file:///". */
const toUri = (path: string) => (path.includes('://') ? path : `file:///${path.replace(/^\//, '')}`);

/** React Native reads the file itself, piece by piece, while it sends the form. */
type NativeForm = { append(field: string, reference: object): void };

export const localFiles: LocalFiles = {
  async addToForm(form: NativeForm, field, { path, name }) {
    const { File } = await import('expo-file-system');
    const uri = toUri(path);
    // Android refuses a part without a type.
    form.append(field, { uri, name, type: new File(uri).type || 'application/octet-stream' });
  },
};
