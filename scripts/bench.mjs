import { spawnSync } from 'node:child_process';
import { findChromium, installPackages, root } from './install.mjs';

installPackages();
const { status } = spawnSync(process.execPath, ['node_modules/tsx/dist/cli.mjs', 'bench/run.ts'], {
  cwd: root,
  stdio: 'inherit',
  env: { ...process.env, CHROMIUM: findChromium() },
});
process.exitCode = status ?? 1;
