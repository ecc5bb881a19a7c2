import { execFile } from 'node:child_process';
import path from 'node:path';
import { promisify } from 'node:util';

import { findBundle } from '../../dev/phone/startPhone';

const folders: Partial<Record<NodeJS.Platform, string>> = {
  linux: 'linux64-bin',
  darwin: 'osx-bin',
  win32: 'win64-bin',
};

it.each(['android', 'ios'] as const)("gives %s a bundle that the phones' engine can read", async system => {
  const compiler = path.join('node_modules/hermes-compiler/hermesc', folders[process.platform] ?? '', 'hermesc');
  const output = path.join('dist', `${system}.hbc`); // which it replaces, so /dev/null won't do
  const read = promisify(execFile)(compiler, ['-w', '-O0', '-emit-binary', '-out', output, findBundle(system)]);
  await expect(read).resolves.toMatchObject({ stderr: '' });
});
