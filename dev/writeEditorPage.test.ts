import { readFileSync } from 'node:fs';

import { buildEditorPage, pageFile } from './writeEditorPage';

it('the page that the app shows is built from what stands beside it (npm run editor-page)', async () => {
  expect(JSON.parse(readFileSync(pageFile, 'utf8')).html === (await buildEditorPage())).toBe(true);
});
