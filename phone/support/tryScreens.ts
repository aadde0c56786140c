import type { rootNavigation } from '../../App/navigation/rootNavigation';
import { poorControls } from './controls';
import { openedWith } from './openedWith';
import type { Phone } from './phones';
import { startApp } from './startApp';

/** Signs in on a phone and opens every screen there is. */
export const tryScreens = (phone: Phone): void => {
  let app: Awaited<ReturnType<typeof startApp>>;

  test('the app starts, and lets people sign in', async () => {
    app = await startApp(phone);
    await app.settle();
    await app.press('Sign In');
    await app.type('Mobile Number', '9800000001');
    await app.press('Get OTP');
    // The password was sent when there is a field for it.
    await app.find('OTP');
    await app.type('OTP', app.code());
    await app.press('Submit OTP');
    await app.press('Account');
    expect(app.takeFaults()).toEqual([]);
  });

  test.each(Object.entries(openedWith))(
    '%s opens, and its controls can be hit',
    async (name, params) => {
      const { rootNavigation: navigation } = app.load('App/navigation/rootNavigation.ts') as {
        readonly rootNavigation: typeof rootNavigation;
      };
      navigation.popToTop();
      await app.settle();
      if (name !== 'Home')
        navigation.open({ name, params } as Parameters<typeof navigation.open>[0]);
      await app.settle();
      expect([...app.takeFaults(), ...poorControls(app.views())]).toEqual([]);
      expect(navigation.isOnTop(name as keyof typeof openedWith)).toBe(true);
    },
  );
};
