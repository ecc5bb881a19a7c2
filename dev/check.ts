import { spawn } from 'node:child_process';

/** npm scripts that don't need each other: they run side by side. */
const steps = ['typecheck', 'lint', 'unit', 'phones', 'e2e'];

/** Steps that use the running app. A machine that checks much at once can starve a browser for seconds. */
const impatientSteps = ['phones', 'e2e'];

/** More processes at once than the machine has cores make all of them slower. Browsers wait for most of their time. */
const workers: Record<string, string[] | undefined> = {
  unit: ['--maxWorkers=35%'],
  phones: ['--maxWorkers=25%'],
  e2e: ['--maxWorkers=60%'],
};

/** Each step leads a process group, which holds all that the step has started. */
const groups = new Set<number>();

function endGroup(leader: number) {
  groups.delete(leader);
  try {
    process.kill(-leader, 'SIGTERM');
  } catch {
    // Nothing of it runs any more.
  }
}

for (const signal of ['SIGINT', 'SIGTERM', 'SIGHUP'] as const) {
  process.once(signal, () => {
    groups.forEach(endGroup);
    process.exit(1);
  });
}

/** Prints how the step went when it has ended: its count of tests, or all it said if it failed. */
const run = (script: string, ...options: string[]) =>
  new Promise<boolean>((resolve, reject) => {
    const start = Date.now();
    const step = spawn('npm', ['run', '--silent', script, '--', ...options], {
      detached: true,
      stdio: ['ignore', 'pipe', 'pipe'],
      env: { ...process.env, CI: 'true', NO_COLOR: '1' },
    });
    const leader = step.pid;
    if (leader) groups.add(leader);

    let output = '';
    for (const stream of [step.stdout, step.stderr]) stream.setEncoding('utf8').on('data', text => (output += text));
    step.on('error', reject);
    step.on('exit', () => leader && endGroup(leader));
    step.on('close', code => {
      const hasPassed = code === 0;
      const details = hasPassed ? output.match(/^\d+ passed.*/ms)?.[0].trim() : output.trim();
      console.log(`${hasPassed ? 'ok    ' : 'FAILED'}  ${script}, ${Math.round((Date.now() - start) / 1000)} s`);
      if (details) console.log(`${details}\n`);
      resolve(hasPassed);
    });
  });

/** What failed beside all the others starts once more from the beginning, in peace. */
function runAgain(step: string) {
  console.log(`A second try for the test files of ${step} that failed:\n`);
  return run(step, '--onlyFailures');
}

/** Everything that must hold. */
async function check() {
  console.log(`Side by side: ${steps.join(', ')}\n`);
  const results = await Promise.all(steps.map(step => run(step, ...(workers[step] ?? []))));
  const failed = [];
  for (const [index, step] of steps.entries()) {
    const holds = results[index] || (impatientSteps.includes(step) && (await runAgain(step)));
    if (!holds) failed.push(step);
  }
  console.log(failed.length > 0 ? `Failed: ${failed.join(', ')}` : 'Everything holds.');
  process.exitCode = failed.length > 0 ? 1 : 0;
}

void check();
