import { spawn } from 'node:child_process';
import { mkdirSync, readdirSync, readFileSync, rmSync } from 'node:fs';
import { findChromium, installPackages, root } from './install.mjs';

/** With parts of paths, only the tests there run. */
const chosen = process.argv.slice(2);

installPackages();
const chromium = findChromium();
const out = `${root}dist`;
rmSync(out, { recursive: true, force: true });
mkdirSync(out, { recursive: true });

const cli = {
  tsc: ['node_modules/typescript/bin/tsc', '--noEmit'],
  biome: ['node_modules/@biomejs/biome/bin/biome', 'check', '--error-on-warnings'],
  jest: ['node_modules/jest/bin/jest.js', '--json'],
  expo: ['node_modules/expo/bin/cli', 'export'],
};

/** Production builds don't do without the first. Over plain HTTP the others keep their defaults. */
const SETTINGS = { API_URL: 'http://api.moxlet.test', FE_URL: 'http://www.moxlet.test' };

const failed = [];
const began = Date.now();

/** Runs one check and prints what it said when it is done, so that parallel checks stay readable. */
const check = (name, args, env = {}) =>
  new Promise((resolve) => {
    const start = Date.now();
    const said = [];
    const child = spawn(process.execPath, args, {
      cwd: root,
      env: { ...process.env, EXPO_OFFLINE: '1', EXPO_NO_TELEMETRY: '1', CI: '1', ...env },
      stdio: ['ignore', 'pipe', 'pipe'],
    });
    // Jest's report on standard output is for machines and is also written to a file.
    if (!args.includes('--json')) child.stdout.on('data', (data) => said.push(data));
    else child.stdout.resume();
    child.stderr.on('data', (data) => said.push(data));
    child.on('close', (code) => {
      const seconds = ((Date.now() - start) / 1000).toFixed(1);
      console.log(`\n== ${name}: ${code === 0 ? 'ok' : 'FAILED'} (${seconds} s)`);
      console.log(Buffer.concat(said).toString().trim());
      if (code !== 0) failed.push(name);
      resolve(code === 0);
    });
  });

const jest = (name, config, env) =>
  check(
    name,
    [
      ...cli.jest,
      `--config=${config}`,
      `--outputFile=dist/${name}.json`,
      ...(chosen.length > 0 ? ['--passWithNoTests', ...chosen] : []),
    ],
    env,
  );

const browser = async () => {
  const built = await check(
    'browser build',
    [...cli.expo, '--platform=web', '--output-dir=dist/web'],
    {
      ...SETTINGS,
      EXPO_PUBLIC_GALLERY: '1',
    },
  );
  if (built) await jest('browser-tests', 'e2e/jest.config.js', { CHROMIUM: chromium });
};

/** Only a development build warns, and names its modules. */
const phones = async () => {
  const built = await check('phone builds', [
    ...cli.expo,
    ...['--dev', '--no-minify', '--no-bytecode', '--platform=android', '--platform=ios'],
    '--output-dir=dist/phone',
  ]);
  if (built) await jest('phone-tests', 'phone/jest.config.js', {});
};

const choosesPhones = readdirSync(`${root}phone`).some((file) =>
  chosen.some((part) => `phone/${file}`.includes(part)),
);

await Promise.all([
  check('types', cli.tsc),
  check('lint', cli.biome),
  jest('unit-tests', 'jest.config.js', {}),
  browser(),
]);
const isWhole = chosen.length === 0;
await Promise.all([
  (isWhole || choosesPhones) && phones(),
  isWhole &&
    check(
      'Android bundle',
      [...cli.expo, '--platform=android', '--output-dir=dist/android'],
      SETTINGS,
    ),
]);

const totals = ['unit-tests', 'browser-tests', 'phone-tests'].map((name) => {
  try {
    return JSON.parse(readFileSync(`${out}/${name}.json`, 'utf8'));
  } catch {
    return { numPassedTests: 0, numFailedTests: 0 };
  }
});
const sum = (field) => totals.reduce((total, report) => total + report[field], 0);

if (sum('numPassedTests') + sum('numFailedTests') === 0) failed.push(`no test in ${chosen}`);

console.log(`\nAll checks took ${((Date.now() - began) / 1000).toFixed(0)} s.`);
if (failed.length) console.log(`Failed: ${failed.join(', ')}`);
console.log(`${sum('numPassedTests')} passed, ${sum('numFailedTests')} failed`);
process.exitCode = failed.length ? 1 : 0;
