import { execFileSync } from 'node:child_process';
import { existsSync } from 'node:fs';
import path from 'node:path';
import { chromium, type Browser, type BrowserContext, type LaunchOptions } from 'playwright-core';

const installed = [process.env.CHROMIUM, '/usr/bin/chromium', '/usr/bin/google-chrome'];

const unpacked = path.resolve('node_modules/.cache/chromium');

/** An installed Chromium if there is one, else the one that comes from npm (Linux x64). */
export function findBrowser(): LaunchOptions {
  const found = process.env.CHROMIUM === 'npm' ? undefined : installed.find(file => file && existsSync(file));
  if (found) return { executablePath: found };

  if (!existsSync(unpacked)) execFileSync(process.execPath, ['e2e/unpack-chromium.mjs', unpacked]);
  const LD_LIBRARY_PATH = path.join(unpacked, 'al2023/lib');
  return { executablePath: path.join(unpacked, 'chromium'), env: { ...process.env, LD_LIBRARY_PATH } };
}

export const launchBrowser = (args: string[] = []): Promise<Browser> => chromium.launch({ ...findBrowser(), args });

/** A browser with a memory, which is kept in a folder: compiled code, for one. */
export const launchProfile = (folder: string, args: string[] = []): Promise<BrowserContext> =>
  chromium.launchPersistentContext(folder, { ...findBrowser(), args, viewport: { width: 390, height: 844 } });
