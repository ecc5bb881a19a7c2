import { spawn } from 'node:child_process';
import { setTimeout as delay } from 'node:timers/promises';

import { startBackend } from './backend/server';

const BACKEND_PORT = 4010;
const APP_ADDRESS = 'http://localhost:8090';

const answers = (address: string) =>
  fetch(address).then(
    response => response.ok,
    () => false,
  );

/** The local backend and the app in the browser, until Ctrl+C. */
async function start() {
  const backend = await startBackend(BACKEND_PORT);
  const bundler = spawn('npx', ['expo', 'start', '--web', '--offline', '--port', new URL(APP_ADDRESS).port], {
    stdio: 'inherit',
    env: { ...process.env, EXPO_NO_TELEMETRY: '1', EXPO_UNSTABLE_HEADLESS: '1', BROWSER: 'none' },
  });
  bundler.on('exit', code => process.exit(code ?? 0));

  while (!(await answers(APP_ADDRESS))) await delay(300);
  const { email, password } = backend.world.demoAccount;
  console.log(`\n  app      ${APP_ADDRESS}\n  backend  http://localhost:${BACKEND_PORT}`);
  console.log(`  sign in  ${email} / ${password}\n`);
}

void start();
