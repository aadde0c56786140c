/*
 * Exports the app and a bare list as web builds, serves both beside one development backend, and
 * prints measured times next to their aims. Most results are ratios of the app to the bare list,
 * so that the speed of the machine weighs less. The steps in main share the backend, and what
 * control and listOnly set there shapes the measures that follow, so their order matters. The
 * storing ratio comes from a separate Jest run, which leaves its number in the output folder.
 */
import { spawnSync } from 'node:child_process';
import { readdirSync, readFileSync, rmSync, statSync } from 'node:fs';
import { createBackend } from '../backend/createBackend';
import { API_URL, launchBrowser, type Served, serve, serveFolder } from '../e2e/support/local';
import { control, endControl } from './control';
import { timeToFirstRow } from './firstRow';
import { keyPressToFrame, longestFrame, median, tapToFrame } from './measure';
import { listOnly, longestFrameOfRecord, readRecord, tapToRecord } from './recordPage';

/** Tenders of the development backend: one with every field, one with 2,000 lines. */
const FULL_RECORD = '100000001';
const LONG_RECORD = '100000002';

const OUT = 'dist/bench';
const FLUNG_ROWS = 1000;
const LONG_LIST = 2000;
/** How long a good mobile network takes for a question and its reply. */
const NETWORK_MS = 150;

/**
 * Runs Node itself and blocks until it ends. A status of null, as after a signal, counts as a
 * failure too, so nothing goes on with half a build.
 */
const run = (args: readonly string[], cwd = '.'): void => {
  const { status, stderr } = spawnSync(process.execPath, args, {
    cwd,
    env: { ...process.env, API_URL, EXPO_OFFLINE: '1', EXPO_NO_TELEMETRY: '1', CI: '1' },
    encoding: 'utf8',
  });
  if (status !== 0) throw new Error(stderr);
};

const build = (platform: 'web' | 'android', name: string, project = '.'): void => {
  // The command runs inside the project's folder, so paths have to lead back to the root: for
  // bench/bare the output becomes ../../dist/bench/bare.
  const up = project === '.' ? '.' : '../..';
  const cli = `${up}/node_modules/expo/bin/cli`;
  run([cli, 'export', `--platform=${platform}`, `--output-dir=${up}/${OUT}/${name}`], project);
};

/**
 * Adds up the bytes of the files directly in this folder, which is there once the Android export
 * has run. A sum of 7,940,000 is reported as 7.9 MB.
 */
const androidBundle = (): number => {
  const folder = `${OUT}/android/_expo/static/js/android`;
  return readdirSync(folder).reduce((sum, file) => sum + statSync(`${folder}/${file}`).size, 0);
};

const storeRatio = (): number => {
  // The benchmark writes the file that the next line reads. If it fails, run throws before
  // anything is read.
  run(['node_modules/jest/bin/jest.js', '--config=bench/jest.config.js']);
  return Number(readFileSync(`${OUT}/store-ratio`, 'utf8'));
};

const report = (name: string, value: string, aim: string): void =>
  console.log(`${name.padEnd(52)} ${value.padStart(9)}   ${aim}`);

/**
 * Needs at least one time, since Math.max of nothing is -Infinity.
 */
const reportFrames = (name: string, times: readonly number[]): void =>
  report(
    name,
    `${median(times).toFixed(0)} ms`,
    `aim under 50 ms (worst ${Math.max(...times).toFixed(0)} ms)`,
  );

/** Has the backend suggest this many authorities in one page. */
const suggestAtOnce = (backend: Served, count: number): Promise<Response> => {
  const content = Array.from({ length: count }, (_, index) => ({ name: `Authority ${index + 1}` }));
  return control(backend, {
    path: '/tender-listing/data',
    data: { content, totalPages: 1 },
  });
};

type Side = 'app' | 'bare';

const builds: { readonly [Name in Side]: string } = { app: `${OUT}/app`, bare: `${OUT}/bare` };

/** Both sides take turns, so that a busy moment of the machine hits them alike. */
const compare = async (measure: (side: Side) => Promise<number>, rounds: number) => {
  // Measures are awaited one by one, so the two sides never compete with each other. Nine rounds
  // make eighteen measures, the app first in each round.
  const times: { [Name in Side]: number[] } = { app: [], bare: [] };
  for (let round = 0; round < rounds; round++) {
    times.app.push(await measure('app'));
    times.bare.push(await measure('bare'));
  }
  const [ours, theirs] = [median(times.app), median(times.bare)];
  // Medians of 300 and 200 ms give a ratio of 1.50 and the text "300 against 200 ms".
  return {
    ratio: (ours / theirs).toFixed(2),
    both: `${ours.toFixed(0)} against ${theirs.toFixed(0)} ms`,
  };
};

const reportRatio = (
  name: string,
  aim: number,
  { ratio, both }: Awaited<ReturnType<typeof compare>>,
): void => report(name, ratio, `aim ${aim} or less (${both})`);

const main = async (): Promise<void> => {
  console.log('Building the app and the bare list ...');
  // Has to come before the builds, which write into this folder. It also removes an old
  // store-ratio.
  rmSync(OUT, { recursive: true, force: true });
  build('web', 'app');
  build('web', 'bare', 'bench/bare');
  build('android', 'android');

  const backend = await serve(createBackend({ demoToken: 'demo' }));
  const app = await serveFolder(builds.app);
  const bare = await serveFolder(builds.bare);
  const browser = await launchBrowser(backend);
  const urls = { app: `http://localhost:${app.port}/`, bare: `http://localhost:${bare.port}/` };

  // Each result is told as soon as it is known, since all of them take some ten minutes.
  await timeToFirstRow(backend, builds.app);
  // The times of these two first loads are dropped, which keeps one-time costs out of the rounds
  // that count.
  await timeToFirstRow(backend, builds.bare);
  const firstRow = (side: Side) => timeToFirstRow(backend, builds[side]);
  const atOnce = await compare(firstRow, 9);
  // Set after the rounds without delay, whose result is kept in atOnce and reported below for
  // comparison.
  await control(backend, { path: '/api/', delayMs: NETWORK_MS });
  reportRatio('time to the first row, app / bare list', 1.5, await compare(firstRow, 9));
  // Without a network the browser's compiling weighs most, which a phone's build has done before.
  report('the same with replies that take no time', atOnce.ratio, `(${atOnce.both})`);
  await endControl(backend);

  const flingRows = (side: Side) => longestFrame(browser, urls[side], FLUNG_ROWS);
  reportRatio('longest frame of a fling through 1,000 rows', 1.2, await compare(flingRows, 5));

  const keys = await keyPressToFrame(browser, urls.app);
  reportFrames('key press to next frame, slow processor', keys);
  // Comes after the key presses were measured, so the 2,000 suggestions weigh on the taps alone.
  await suggestAtOnce(backend, LONG_LIST);
  const taps = await tapToFrame(browser, urls.app);
  reportFrames('tap on one of 2,000 check boxes to next frame', taps);

  await listOnly(backend, FULL_RECORD);
  // The texts are read from the app once and handed to both sides, which are thus held to the same
  // content.
  const texts = await readRecord(browser, urls.app, false);
  const openRecord = (side: Side) => tapToRecord(browser, urls[side], texts);
  reportRatio(
    'tap on a row to its full record, app / bare page',
    2.5,
    await compare(openRecord, 9),
  );
  // The record stays the same, so the texts read above still hold; just the delay is new.
  await listOnly(backend, FULL_RECORD, NETWORK_MS);
  reportRatio('the same over a network', 1.3, await compare(openRecord, 9));

  await listOnly(backend, LONG_RECORD);
  const allTexts = await readRecord(browser, urls.app, true);
  const flingLines = (side: Side) => longestFrameOfRecord(browser, urls[side], allTexts);
  reportRatio('longest frame of a fling through 2,000 lines', 1.2, await compare(flingLines, 3));
  await browser.close();
  for (const served of [backend, app, bare]) served.stop();

  // Runs once the browser and the servers are closed, so that they take no processor time from it.
  report('storing page 500 / page 2 of a list', storeRatio().toFixed(2), 'aim about 1');
  report('Android bundle', `${(androidBundle() / 1e6).toFixed(1)} MB`, 'aim under 8 MB');
};

main().catch((error) => {
  console.error(error);
  process.exitCode = 1;
});
