import type { processSlots } from '../../App/core/store/processSlots';
import type { rootNavigation } from '../../App/navigation/rootNavigation';
import type { closeOverlays } from '../../App/platform/layers/layers';
import { poorControls } from './controls';
import { openedBy } from './openedBy';
import { openedWith } from './openedWith';
import type { Phone } from './phones';
import { startApp } from './startApp';
import { isModal } from './view';

/** Filters that differ in how they are chosen: by search, from a list, as a range, as an order. */
const FILTERS = [
  'Keyword',
  'Authority',
  'Category',
  'State',
  'City',
  'Tender Amount',
  'Sort By',
] as const;

/** Signs in on a phone, and opens every screen and every sheet there is. */
export const tryScreens = (phone: Phone): void => {
  let app: Awaited<ReturnType<typeof startApp>>;

  const navigation = () =>
    (
      app.load('App/navigation/rootNavigation.ts') as {
        readonly rootNavigation: typeof rootNavigation;
      }
    ).rootNavigation;

  const goHome = async () => {
    navigation().popToTop();
    await app.settle();
  };

  const openSheet = async (name: keyof typeof openedBy) => {
    const slots = app.load('App/core/store/processSlots.ts') as {
      readonly processSlots: typeof processSlots;
    };
    slots.processSlots.store?.dispatch(openedBy[name]);
    await app.settle();
  };

  /** As the back key would. */
  const closeSheets = async () => {
    const layers = app.load('App/platform/layers/layers.ts') as {
      readonly closeOverlays: typeof closeOverlays;
    };
    layers.closeOverlays();
    await app.settle();
  };

  const faults = () => [...app.takeFaults(), ...poorControls(app.views())];
  const isSheetOpen = () => app.views().some(isModal);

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
      await goHome();
      if (name !== 'Home')
        navigation().open({ name, params } as Parameters<typeof rootNavigation.open>[0]);
      await app.settle();
      expect(faults()).toEqual([]);
      expect(navigation().isOnTop(name as keyof typeof openedWith)).toBe(true);
    },
  );

  test.each(Object.keys(openedBy) as (keyof typeof openedBy)[])(
    '%s opens over the home screen, and its controls can be hit',
    async (name) => {
      await goHome();
      await openSheet(name);
      const found = { isOpen: isSheetOpen(), faults: faults() };
      // This one wants an answer.
      if (name === 'AppUpdateDialog') await app.press('LATER');
      await closeSheets();
      expect(found).toEqual({ isOpen: true, faults: [] });
      expect(isSheetOpen()).toBe(false);
    },
  );

  test('filters open in their sheet, and their controls can be hit', async () => {
    await goHome();
    await openSheet('NewFilterView');
    for (const filter of FILTERS) {
      await app.press(filter);
      // Its suggestions open.
      if (filter === 'Keyword') await app.type('Search Keyword', 'ro');
      expect({ filter, faults: faults() }).toEqual({ filter, faults: [] });
      await app.press('Back');
    }
    await closeSheets();
  });
};
