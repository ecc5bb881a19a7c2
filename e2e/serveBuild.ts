import { readFile } from 'node:fs/promises';
import http from 'node:http';
import type { AddressInfo } from 'node:net';
import path from 'node:path';

const contentTypes: Record<string, string> = {
  '.html': 'text/html',
  '.js': 'text/javascript',
  '.css': 'text/css',
  '.json': 'application/json',
  '.png': 'image/png',
  '.jpg': 'image/jpeg',
  '.svg': 'image/svg+xml',
  '.ttf': 'font/ttf',
  '.mp4': 'video/mp4',
  '.mp3': 'audio/mpeg',
};

/** Serves an exported web build; a path without a file gets the app itself, as a single-page app needs. */
export async function serveBuild(root: string) {
  const server = http.createServer(async (request, response) => {
    const name = path.normalize(decodeURIComponent(new URL(request.url ?? '/', 'http://build').pathname));
    const extension = path.extname(name);
    const file = extension ? name : 'index.html';
    const body = await readFile(path.join(root, file)).catch(() => undefined);
    response
      .writeHead(body ? 200 : 404, {
        'content-type': contentTypes[path.extname(file)] ?? 'text/plain',
        // The names of all other files tell their contents.
        'cache-control': body && file !== 'index.html' ? 'max-age=31536000, immutable' : 'no-cache',
      })
      .end(body);
  });
  await new Promise<void>(resolve => server.listen(0, '127.0.0.1', resolve));
  return {
    url: `http://127.0.0.1:${(server.address() as AddressInfo).port}`,
    close: () =>
      new Promise<void>(resolve => {
        server.close(() => resolve());
        server.closeAllConnections();
      }),
  };
}
