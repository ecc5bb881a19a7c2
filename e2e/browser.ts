import { execFileSync } from 'node:child_process';
import { existsSync } from 'node:fs';
import path from 'node:path';
import { chromium, type Browser, type BrowserContext, type LaunchOptions } from 'playwright-core';

const installed = [process.env.CHROMIUM, '/usr/bin/chromium', '/usr/bin/google-chrome'];

/** An installed Chromium if there is one, else the one that comes from npm (Linux x64). */
function findBrowser(args: string[]): LaunchOptions {
  const found = process.env.CHROMIUM === 'npm' ? undefined : installed.find(file => file && existsSync(file));
  if (found) return { executablePath: found, args };

  const unpacked = execFileSync(process.execPath, ['e2e/unpack-chromium.mjs'], { encoding: 'utf8' }).trim();
  const LD_LIBRARY_PATH = path.join(path.dirname(unpacked), 'al2023/lib');
  return { executablePath: unpacked, args, env: { ...process.env, LD_LIBRARY_PATH } as never };
}

export const launchBrowser = (args: string[] = []): Promise<Browser> => chromium.launch(findBrowser(args));

/** A browser with a memory, which is kept in a folder: compiled code, for one. */
export const launchProfile = (folder: string, args: string[] = []): Promise<BrowserContext> =>
  chromium.launchPersistentContext(folder, { ...findBrowser(args), viewport: { width: 390, height: 844 } });
