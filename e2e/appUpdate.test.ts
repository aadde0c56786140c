/*
 * Changes the version limits in a settings file while the app is open, and watches it demand or
 * offer an update. publish() writes the file and the app picks up the change without a restart.
 * Where nothing visible marks that moment, untilPending() reads it from the app's stored state.
 * Each test has its own folder, removed after the app is closed.
 */
import { mkdtempSync, readFileSync, rmSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { type OpenApp, openApp } from './support/openApp';
import { settled } from './support/settled';
import { until } from './support/until';

const DEFAULTS = join(__dirname, '../backend/realtime/values.json');

let folder: string;
let app: OpenApp;

/** Tells every open app which versions must be replaced, and which may be. */
const publish = (minVersion: string, latestVersion: string) => {
  const values = JSON.parse(readFileSync(DEFAULTS, 'utf8'));
  Object.assign(values['config-rn'].versionInfoRnAndroid, { minVersion, latestVersion });
  writeFileSync(join(folder, 'values.json'), JSON.stringify(values));
};

beforeEach(async () => {
  folder = mkdtempSync(join(tmpdir(), 'realtime-'));
  // The file is written before the app opens, with limits that ask for no update.
  publish('1.0.0', '1.0.0');
  app = await openApp({ realtimeFile: join(folder, 'values.json') });
  await app.page.getByRole('listitem').first().waitFor();
});
afterEach(async () => {
  await app.close();
  rmSync(folder, { recursive: true });
});

const pendingUpdate = async () => {
  const [page] = app.context.pages();
  const stored = await page?.evaluate(() => localStorage.getItem('persist:primary'));
  // The stored state is an object whose parts are JSON strings themselves, hence the two parses.
  // With nothing stored yet the result is undefined, and untilPending() goes on waiting.
  return JSON.parse(JSON.parse(stored ?? '{}').appUpdate ?? '{}').pendingUpdate?.type;
};

const untilPending = (type: string) => until(async () => (await pendingUpdate()) === type);

test('a version that is too old is stopped for as long as the settings say so', async () => {
  const { page } = app;
  const list = page.getByRole('listitem').first();
  const stop = page.getByRole('dialog', { name: 'Update needed' });
  publish('2.0.0', '2.0.0');
  await stop.getByRole('button', { name: 'UPDATE' }).waitFor();
  expect(await list.isVisible()).toBe(false);

  publish('1.0.0', '1.0.0');
  await list.waitFor();
  expect(await stop.isVisible()).toBe(false);

  publish('2.0.0', '2.0.0');
  await stop.waitFor();
  await page.goBack();
  await list.waitFor();
  expect(await stop.isVisible()).toBe(false);
});

test('the invitation to sign in, due at a later launch, leaves that stop alone', async () => {
  publish('2.0.0', '2.0.0');
  const page = await app.restart();
  const stop = page.getByRole('dialog', { name: 'Update needed' });
  await stop.waitFor();
  // The invitation gets four seconds to appear; checking at once would pass before it was due.
  await settled(page, 4000);
  expect(await stop.isVisible()).toBe(true);
});

test('a newer version is offered, and not again within three days', async () => {
  const offer = app.page.getByRole('dialog', { name: 'A new version is here' });
  publish('1.0.0', '2.0.0');
  await offer.getByRole('button', { name: 'LATER' }).click();
  await offer.waitFor({ state: 'detached' });

  publish('1.0.0', '1.0.0');
  // The withdrawal must have reached the app before the offer is written again. Otherwise the two
  // writes could pass as no change at all.
  await untilPending('NONE');
  publish('1.0.0', '2.0.0');
  await untilPending('SOFT');
  const page = await app.restart();
  await page.getByRole('listitem').first().waitFor();
  // An absent dialog can't be waited for, so the page is left to settle before the dialogs are
  // counted.
  await settled(page);
  expect(await page.getByRole('dialog').count()).toBe(0);

  // Three days later, as far as the phone knows.
  const later = Date.now() + 73 * 60 * 60 * 1000;
  // 73 hours is one more than three days. The offer is then withdrawn and published once more, so
  // that the app weighs it again at the new time.
  await page.clock.setSystemTime(later);
  publish('1.0.0', '1.0.0');
  await untilPending('NONE');
  publish('1.0.0', '2.0.0');
  await page.getByRole('dialog', { name: 'A new version is here' }).waitFor();
});
