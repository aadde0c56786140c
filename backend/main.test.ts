/** @jest-environment node */
import { spawn } from 'node:child_process';
import { once } from 'node:events';

// PORT '0' is a non-empty text, so main.ts doesn't fall back to 4300, and the system picks a free
// port.
test('the backend starts outside the app, where nothing of a phone exists', async () => {
  const child = spawn(process.execPath, ['node_modules/tsx/dist/cli.mjs', 'backend/main.ts'], {
    env: { ...process.env, PORT: '0' },
  });
  let errors = '';
  child.stderr.on('data', (text) => {
    errors += text;
  });
  // A process that exits before it prints loses the match with its own error text.
  const said = await Promise.race([
    once(child.stdout, 'data').then(String),
    once(child, 'exit').then(() => errors),
  ]);
  child.kill();
  expect(said).toMatch(/listens on http/);
});
