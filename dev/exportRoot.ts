import { execFileSync } from 'node:child_process';
import { mkdtempSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import path from 'node:path';

/** Builds one of the roots in this folder for the browser; who asked for it removes the build. */
export function exportRoot(root: string, ...options: string[]) {
  const folder = mkdtempSync(path.join(tmpdir(), 'root-'));
  execFileSync('npx', ['expo', 'export', '--platform', 'web', '--output-dir', folder, ...options], {
    stdio: ['ignore', 'ignore', 'inherit'],
    env: { ...process.env, APP_ROOT: root, EXPO_NO_TELEMETRY: '1', EXPO_OFFLINE: '1' },
  });
  return { folder, remove: () => rmSync(folder, { recursive: true }) };
}
