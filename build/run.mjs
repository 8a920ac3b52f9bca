#!/usr/bin/env node
// Runs a command of the project on a machine that has nothing but Node and npm: installs what is missing, then hands over.
import { spawnSync } from 'node:child_process';
import { existsSync, readFileSync, writeFileSync } from 'node:fs';

/** Misspelt keys of texts are seen by the compiler alone. */
const types = [
  ['tsx', 'build/types.ts'],
  ['tsc', '-p', 'tsconfig.json'],
];
/**
 * The type checks come first and the slowest kind of failure is avoided early: the loop at the end
 * stops at the first step that fails, so a type error ends the command before Biome or Vitest
 * starts.
 */
const check = [
  ...types,
  ['tsc', '-p', 'tsconfig.node.json'],
  ['biome', 'check', '--error-on-warnings'],
  ['vitest', 'run'],
];
const journeys = [['playwright', 'test']];
/**
 * Each command is a list of steps, and a step is a tool from `node_modules/.bin` followed by its
 * arguments. An empty list, as for `serve`, still counts as a known command.
 */
const steps = {
  start: [['tsx', 'build/start.ts']],
  build: [...types, ['tsx', 'build/release.ts']],
  serve: [],
  sql: [['tsx', 'backend/sql.ts']],
  measure: [['tsx', 'build/measure.ts']],
  screens: [['tsx', 'build/screens.ts']],
  words: [['tsx', 'build/words.ts']],
  learn: [
    ['tsx', 'src/assistant/answers/likeness/learning.ts'],
    ['tsx', 'src/assistant/answers/mistakes/learning/index.ts'],
  ],
  check,
  journeys,
  test: [...check, ...journeys],
};

/**
 * What follows the command goes to its last step alone: `test --headed` ends in `playwright test
 * --headed`, while the steps before it run unchanged.
 */
const [command = '', ...rest] = process.argv.slice(2);
const list = steps[command];
if (!list) {
  console.error(`Commands: ${Object.keys(steps).join(', ')}`);
  process.exit(2);
}

const lock = readFileSync('package-lock.json', 'utf8');
const stamp = 'node_modules/.korvanest-lock';
// The stamp holds the whole lock file as it was at the last install, so any difference installs
// again. It lies in `node_modules`, so deleting that folder does the same.
if (!existsSync(stamp) || readFileSync(stamp, 'utf8') !== lock) {
  console.log('Installing packages…');
  const npm = spawnSync('npm', ['ci', '--no-fund', '--no-audit', '--loglevel=error'], {
    stdio: 'inherit',
    shell: process.platform === 'win32',
  });
  if (npm.status) process.exit(npm.status);
  // Must come after the install, because `npm ci` deletes `node_modules` and the stamp with it.
  writeFileSync(stamp, lock);
}

const needsBrowser = ['test', 'journeys', 'measure', 'screens'].includes(command);
if (needsBrowser && !process.env.CHROMIUM_PATH) {
  // The one without windows needs half the time.
  const names = ['chromium-headless-shell', 'chromium', 'chromium-browser', 'google-chrome'];
  // The shell prints the path of the first name it finds. Where `sh` can't be started there is no
  // output, and the result is undefined.
  const find = () =>
    spawnSync('sh', ['-c', names.map((name) => `command -v ${name}`).join(' || ')])
      .stdout?.toString()
      .trim();
  let path = find();
  // Installing needs root and apt; `getuid` doesn't exist on Windows, hence the optional call.
  if (!path && process.getuid?.() === 0 && existsSync('/usr/bin/apt-get')) {
    console.log('Installing the test browser…');
    const apt = (...args) =>
      spawnSync('apt-get', ['-qq', ...args], {
        stdio: ['ignore', 'ignore', 'inherit'],
        env: { ...process.env, DEBIAN_FRONTEND: 'noninteractive' },
      });
    apt('update');
    apt('install', '-y', 'chromium-headless-shell', 'fonts-noto-cjk', 'fonts-noto-color-emoji');
    path = find();
  }
  if (!path) {
    console.error('The browser tests need Chromium. Install it, or name it in CHROMIUM_PATH.');
    process.exit(1);
  }
  // The steps below inherit this environment, which is how `build/screens.ts` gets its browser.
  process.env.CHROMIUM_PATH = path;
}

if (command === 'serve') {
  // Within this process, so that whoever ends it reaches the server.
  const { register } = await import('tsx/esm/api');
  register();
  await import('../backend/serve.ts');
}

for (const step of list) {
  const [tool, ...args] = step === list.at(-1) ? [...step, ...rest] : step;
  const { status } = spawnSync(`node_modules/.bin/${tool}`, args, {
    stdio: 'inherit',
    shell: process.platform === 'win32',
  });
  // The status is null when a signal ended the tool, which must count as a failure too.
  if (status !== 0) process.exit(status ?? 1);
}
