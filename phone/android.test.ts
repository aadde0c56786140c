import { phones } from './support/phones';
import { startApp } from './support/startApp';
import { tryScreens } from './support/tryScreens';

tryScreens(phones.android);

test('the link of a later start opens in the process that the first one left', async () => {
  const app = await startApp(phones.android);
  await app.find('Sign In');
  await app.startAgain('corvanite://settings');
  await app.find('Contact Us');
});
