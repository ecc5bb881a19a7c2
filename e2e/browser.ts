import { execFileSync } from 'node:child_process';
import { existsSync } from 'node:fs';
import path from 'node:path';
import { chromium, type Browser } from 'playwright-core';

const installed = [process.env.CHROMIUM, '/usr/bin/chromium', '/usr/bin/google-chrome'];

/** An installed Chromium if there is one, else the one that comes from npm (Linux x64). */
export function launchBrowser(args: string[] = []): Promise<Browser> {
  const found = process.env.CHROMIUM === 'npm' ? undefined : installed.find(file => file && existsSync(file));
  if (found) return chromium.launch({ executablePath: found, args });

  const unpacked = execFileSync(process.execPath, ['e2e/unpack-chromium.mjs'], { encoding: 'utf8' }).trim();
  const LD_LIBRARY_PATH = path.join(path.dirname(unpacked), 'al2023/lib');
  return chromium.launch({ executablePath: unpacked, args, env: { ...process.env, LD_LIBRARY_PATH } as never });
}
