import { spawn } from 'node:child_process';
import { createServer } from 'node:net';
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
process.on('SIGINT', () => stop(0));
process.on('SIGTERM', () => stop(0));

run(['node_modules/tsx/dist/cli.mjs', 'watch', '--clear-screen=false', 'backend/main.ts'], {
  PORT: String(apiPort),
});
run(['node_modules/expo/bin/cli', 'start', '--web', '--port', String(appPort)], {
  API_URL: apiUrl,
  EXPO_NO_TELEMETRY: '1',
  EXPO_OFFLINE: '1',
});
console.log(`\n  The app:     http://localhost:${appPort}\n  The backend: ${apiUrl}\n`);
