import {
  CommonActions,
  createNavigationContainerRef,
  StackActions,
} from '@react-navigation/native';
import { appStore } from '../core/store/processSlots';
import { askForRecord, isRecordComing } from '../tenders/items/askForRecord';
import type { ListRecord } from '../tenders/records/listRecords';
import { getEffectiveId } from '../tenders/records/recordHelpers';
import type { RootParams, Route, RouteName } from './routes';

/** Given to the navigation container by the root container. */
export const navigationContainer = createNavigationContainerRef<RootParams>();

type ParamsOf<Name extends RouteName> = undefined extends RootParams[Name]
  ? [params?: RootParams[Name]]
  : [params: RootParams[Name]];

const back = (go: () => void): boolean => {
  if (!navigationContainer.isReady() || !navigationContainer.canGoBack()) return false;
  go();
  return true;
};

/** Runs a step that needs the navigator, which stands only after the first drawing. */
export const whenReady = (step: () => void): void => {
  if (navigationContainer.isReady()) {
    step();
    return;
  }
  const stopWaiting = navigationContainer.addListener('ready', () => {
    stopWaiting();
    step();
  });
};

const recordIn = (params?: RootParams[RouteName]): ListRecord | undefined =>
  params && 'tender' in params ? params.tender : undefined;

/** The contract that one of its steps is about; a new one has no id yet. */
const contractIn = (params?: RootParams[RouteName]): string | undefined => {
  if (params && 'contractIdNav' in params && params.contractIdNav) return params.contractIdNav;
  return params && 'contractId' in params ? params.contractId : undefined;
};

/** Every screen that is open, the topmost last. */
export const openRoutes = () =>
  (navigationContainer.isReady() && navigationContainer.getRootState()?.routes) || [];

/** Tells the screen on top from every other, also from one of the same kind. */
export const screenOnTop = (): string | undefined => openRoutes().at(-1)?.key;

/** The screens over the home screen. It may lie over another one, whose own stay as they were. */
const screensAboveHome = () => {
  const routes = openRoutes();
  return routes.slice(routes.map(({ name }) => name).lastIndexOf('Home') + 1);
};

/** Whether a list has been opened above a screen, on a home screen of its own. */
export const isUnderHome = (key: string): boolean => {
  const routes = openRoutes();
  const place = routes.findIndex((route) => route.key === key);
  return place >= 0 && routes.slice(place + 1).some(({ name }) => name === 'Home');
};

/**
 * Any other screen that is open already comes to the front, but a step of one contract makes way for
 * none of another: what is written there isn't saved yet. A record opens above what it was opened
 * from, so that each step back undoes one forward; a second press finds it there. The full record is
 * asked for before its page is drawn, so that the one doesn't wait for the other.
 */
const show = (name: RouteName, params?: RootParams[RouteName]): void => {
  const record = recordIn(params);
  const id = record && getEffectiveId(record);
  const onTop = recordIn(navigationContainer.getCurrentRoute()?.params);
  const isOtherRecord = id !== undefined && id !== (onTop && getEffectiveId(onTop));
  if (record && id && (isOtherRecord || !isRecordComing(appStore().getState(), id))) {
    askForRecord(record);
  }
  const open = screensAboveHome().findLast((screen) => screen.name === name);
  const isOpen = name === 'Home' || (open && contractIn(open.params) === contractIn(params));
  navigationContainer.dispatch(
    isOtherRecord || !isOpen
      ? StackActions.push(name, params)
      : CommonActions.navigate(name, params, { pop: true }),
  );
};

/** The ids of the records whose pages are open, the topmost last. */
export const openRecords = (): readonly string[] =>
  openRoutes().flatMap(({ params }) => getEffectiveId(recordIn(params)) ?? []);

/**
 * The root navigator for code outside screens. Before the navigator stands, a call does nothing
 * and says so.
 */
export const rootNavigation = {
  /** Opens a screen; one that is open already gets the new parameters. */
  navigate: <Name extends RouteName>(name: Name, ...[params]: ParamsOf<Name>): boolean => {
    if (!navigationContainer.isReady()) return false;
    show(name, params);
    return true;
  },
  /** The same with a link's screen, as soon as the navigator stands. */
  open: ({ name, params }: Route): void => whenReady(() => show(name, params)),
  isOpen: (name: RouteName): boolean => screensAboveHome().some((screen) => screen.name === name),
  isOnTop: (name: RouteName): boolean =>
    navigationContainer.isReady() && navigationContainer.getCurrentRoute()?.name === name,
  /** Closes a screen with all that lies on it, if it is open. */
  close: (name: RouteName): void => {
    const screens = screensAboveHome();
    const place = screens.findIndex((screen) => screen.name === name);
    if (place >= 0) navigationContainer.dispatch(StackActions.pop(screens.length - place));
  },
  /** Closes the topmost screens. */
  pop: (count = 1): boolean => back(() => navigationContainer.dispatch(StackActions.pop(count))),
  popToTop: (): boolean => back(() => navigationContainer.dispatch(StackActions.popToTop())),
  /** One step back, in whichever navigator has one. */
  goBack: (): boolean => back(() => navigationContainer.goBack()),
};
