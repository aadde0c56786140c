import { spawn } from 'node:child_process';
import { createServer } from 'node:net';
import { setTimeout as wait } from 'node:timers/promises';
import { installPackages, root } from './install.mjs';

/** The port itself, or the next one that is free. */
const freePort = (port) =>
  new Promise((resolve) => {
    const probe = createServer();
    probe.once('error', () => resolve(freePort(port + 1)));
    probe.listen(port, () => probe.close(() => resolve(port)));
  });

installPackages();

const apiPort = await freePort(Number(process.env.PORT ?? 4300));
const appPort = await freePort(8081);
const apiUrl = process.env.API_URL ?? `http://localhost:${apiPort}`;

const children = [];
let stopping = false;
const stop = (code) => {
  if (stopping) return;
  stopping = true;
  for (const child of children) child.kill('SIGTERM');
  process.exitCode = code;
};
const run = (args, env) => {
  const child = spawn(process.execPath, args, {
    cwd: root,
    stdio: 'inherit',
    env: { ...process.env, ...env },
  });
  child.on('exit', (code) => stop(code ?? 0));
  children.push(child);
};

/** Opens the app as soon as it is served. Where no browser opens, the printed address remains. */
const openBrowser = async (address) => {
  const isServed = () =>
    fetch(address).then(
      () => true,
      () => false,
    );
  while (!(await isServed())) {
    if (stopping) return;
    await wait(200);
  }
  const { BROWSER = process.platform === 'darwin' ? 'open' : 'xdg-open' } = process.env;
  if (stopping || BROWSER === 'none') return;
  const sayNone = () => console.log(`No browser opened by itself; the app is at ${address}`);
  const browser = spawn(BROWSER, [address], { stdio: 'ignore', detached: true });
  browser.on('error', sayNone);
  browser.on('exit', (code) => code && sayNone());
  browser.unref();
};

process.on('SIGINT', () => stop(0));
process.on('SIGTERM', () => stop(0));

run(['node_modules/tsx/dist/cli.mjs', 'watch', '--clear-screen=false', 'backend/main.ts'], {
  PORT: String(apiPort),
});
run(['node_modules/expo/bin/cli', 'start', '--port', String(appPort)], {
  API_URL: apiUrl,
  EXPO_NO_TELEMETRY: '1',
  EXPO_OFFLINE: '1',
  // It leads to an app that lacks the native modules of this one.
  EXPO_NO_QR_CODE: '1',
});
const appUrl = `http://localhost:${appPort}`;
console.log(`\n  The app:     ${appUrl}\n  The backend: ${apiUrl}\n`);
await openBrowser(appUrl);
