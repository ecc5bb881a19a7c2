import { spawn } from 'node:child_process';
import net from 'node:net';
import { setTimeout as delay } from 'node:timers/promises';

import { localBackendUrl } from '@/core/config/settings';

import { otherAccounts } from './backend/demoAccount';
import { startBackend } from './backend/server';
import { listGroupAddresses } from './groupAddresses';

const appPort = Number(process.env.PORT ?? 8090);
const backendPort = Number(new URL(localBackendUrl).port);

const appAddress = `http://localhost:${appPort}`;

/** How each port is chosen, for who has to choose another one. */
const ports = [
  { port: appPort, choice: 'PORT=8095' },
  { port: backendPort, choice: 'EXPO_PUBLIC_LOCAL_BACKEND_URL=http://localhost:4015' },
];

const isFree = (port: number) =>
  new Promise<boolean>(resolve => {
    const probe = net.createServer().once('error', () => resolve(false));
    probe.listen(port, () => probe.close(() => resolve(true)));
  });

const answers = (address: string) =>
  fetch(address).then(
    response => response.ok,
    () => false,
  );

/** The local backend and the app in the browser, until Ctrl+C. */
async function start() {
  for (const { port, choice } of ports) {
    if (await isFree(port)) continue;
    console.error(`Port ${port} is taken: set ${choice}, or another free one, in front of the command.`);
    process.exit(1);
  }

  const backend = await startBackend(backendPort);
  const bundler = spawn('expo', ['start', '--web', '--offline', '--port', String(appPort)], {
    stdio: 'inherit',
    env: { ...process.env, EXPO_NO_TELEMETRY: '1', EXPO_UNSTABLE_HEADLESS: '1', BROWSER: 'none' },
  });
  bundler.on('exit', code => process.exit(code ?? 0));
  for (const signal of ['SIGINT', 'SIGTERM', 'SIGHUP'] as const) process.once(signal, () => bundler.kill(signal));

  while (!(await answers(appAddress))) await delay(300);
  const { email, password } = backend.world.demoAccount;
  console.log(`\n  app      ${appAddress}\n  backend  ${localBackendUrl}`);
  console.log(`  sign in  ${email} / ${password}\n           or as ${otherAccounts}\n`);
  if (process.env.APP_ROOT === 'members') {
    console.log(`  a group as its\n    ${listGroupAddresses(appAddress, backend.world).join('\n    ')}\n`);
  }
}

void start();
