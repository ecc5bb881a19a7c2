import { build } from 'esbuild';
import { createHash } from 'node:crypto';
import { writeFileSync } from 'node:fs';
import path from 'node:path';

const folder = path.join(__dirname, '../app/components/richTextEditor');

/** What the app's oldest phones understand. */
const target = ['chrome87', 'safari15'];

async function bundle(entry: string) {
  const { outputFiles } = await build({
    entryPoints: [path.join(folder, 'page', entry)],
    bundle: true,
    minify: true,
    write: false,
    legalComments: 'none',
    target,
  });
  return outputFiles[0]?.text.trim() ?? '';
}

/** The rich-text editor's page with everything inside: it loads nothing but the pictures of its text. */
export async function buildEditorPage() {
  const [script, style] = await Promise.all([bundle('editor.ts'), bundle('page.css')]);
  const hash = createHash('sha256').update(script).digest('base64');
  const policy = `default-src 'none'; script-src 'sha256-${hash}'; style-src 'unsafe-inline'; img-src http: https:`;
  return [
    '<!doctype html><html><head><meta charset="utf-8">',
    `<meta http-equiv="Content-Security-Policy" content="${policy}">`,
    '<meta name="viewport" content="width=device-width, initial-scale=1, maximum-scale=1">',
    `<style>${style}</style></head><body><div id="editor"></div><script>${script}</script></body></html>`,
  ].join('');
}

export const pageFile = path.join(folder, 'editorPage.json');

if (require.main === module) {
  void buildEditorPage().then(html => writeFileSync(pageFile, `${JSON.stringify({ html })}\n`));
}
