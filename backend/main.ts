/*
 * Builds the backend from environment settings and serves it over HTTP. Once it listens, it prints
 * the address with the port that was really bound, and the names to sign in with.
 */
import { serve } from '@hono/node-server';
import { SIGN_IN_NAMES } from './accounts/seededAccounts';
import { createBackend } from './createBackend';

const app = createBackend({
  demoToken: process.env.DEMO_TOKEN,
  country: process.env.COUNTRY?.toUpperCase(),
});

serve({ fetch: app.fetch, port: Number(process.env.PORT || 4300) }, ({ port }) => {
  console.log(`The development backend listens on http://localhost:${port}`);
  console.log(
    'Accounts to sign in with; their one-time passwords appear here:',
    ...SIGN_IN_NAMES.map(({ name, who }) => `\n  ${name}  ${who}`),
  );
});
