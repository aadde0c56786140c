import { randomUUID } from 'node:crypto';
import { serve } from '@hono/node-server';
import { SIGN_IN_NAMES } from './accounts/seededAccounts';
import { createBackend } from './createBackend';

const demoToken = process.env.DEMO_TOKEN || randomUUID();
const app = createBackend({ demoToken });

serve({ fetch: app.fetch, port: Number(process.env.PORT || 4300) }, ({ port }) => {
  console.log(`The development backend listens on http://localhost:${port}`);
  if (!process.env.DEMO_TOKEN) console.log(`Session token of the demo account: ${demoToken}`);
  console.log(
    'Accounts to sign in with; their one-time passwords appear here:',
    ...SIGN_IN_NAMES.map(({ name, who }) => `\n  ${name}  ${who}`),
  );
});
