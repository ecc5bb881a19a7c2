import type { LocalFiles } from './types';

export const localFiles: LocalFiles = {
  async addToForm(form, field, { path, name }) {
    const response = await fetch(path);
    form.append(field, await response.blob(), name);
  },
};
