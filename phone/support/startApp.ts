import { readdirSync, readFileSync } from 'node:fs';
import { createContext, runInContext } from 'node:vm';
import { createBackend } from '../../backend/createBackend';
import { hiddenModals } from './controls';
import { createGlobals } from './globals';
import { createLayout } from './layout';
import type { Phone } from './phones';
import { createRenderer } from './renderer';
import { allIn, isField, isModal, isSpinner, isText, nameOf, textOf, type View } from './view';

/** What Metro keeps of the app's modules. Only development builds know their paths. */
interface Require {
  (id: number): unknown;
  readonly getModules: () => ReadonlyMap<number, { readonly verboseName: string }>;
}

interface AndroidLinks {
  readonly default: { getInitialURL: () => Promise<string> };
}

const BUILD = 'dist/phone/_expo/static/js';
/** React's traces go on through the whole app. */
const LONGEST_FAULT = 600;
const LOOK_MS = 20;
/** After so many looks without a change, the app counts as done with what it was asked. */
const QUIET_LOOKS = 10;
const PATIENCE_MS = 30_000;
/** Web pages never come, and neither do their spinners leave. */
const LONGEST_LOADING_MS = 3000;

/** React Native numbers them so. */
const FIRST_SURFACE = 1;
const NEXT_SURFACE = 11;

const wait = (ms: number) => new Promise((done) => setTimeout(done, ms));

const readScript = (system: string): string => {
  const [file] = readdirSync(`${BUILD}/${system}`);
  return readFileSync(`${BUILD}/${system}/${file}`, 'utf8');
};

/** Runs the app's bundle on a played phone, with a backend of its own. */
export const startApp = async (phone: Phone) => {
  let faults = new Set<string>();
  const addFault = (fault: string) => void faults.add(fault.slice(0, LONGEST_FAULT));
  let lastCode = '';
  const backend = createBackend({
    say: (message) => {
      lastCode = /one-time password.*: (\d{6})$/i.exec(message)?.[1] ?? lastCode;
    },
  });

  let roots: readonly View[] = [];
  let drawings = 0;
  const views = () => roots.flatMap(allIn);
  const layOut = await createLayout(phone);
  const update = (): void => {
    for (const { view, layout } of layOut(roots)) {
      if (view.props.onLayout) send(view, 'topLayout', { layout });
      if (view.kind === 'RNCSafeAreaProvider')
        send(view, 'topInsetsChange', { insets: phone.insets, frame: layout });
      if (isModal(view)) send(view, 'topShow');
    }
    for (const modal of views().filter(isModal))
      if (modal.props.visible === false) send(modal, 'topDismiss');
    if (phone.system === 'ios') hiddenModals(views()).forEach(addFault);
  };
  const { manager, send } = createRenderer((drawn) => {
    roots = drawn;
    drawings += 1;
    setTimeout(update);
  });

  const context = createContext({});
  const scope: { readonly __r: Require; readonly RN$stopSurface: (tag: number) => void } =
    runInContext('globalThis', context);
  const { globals, call } = createGlobals(phone, (request) => backend.fetch(request), addFault);
  Object.assign(scope, globals, { nativeFabricUIManager: manager });
  runInContext(readScript(phone.system), context, { filename: 'app.js' });
  const show = (rootTag: number) =>
    call('AppRegistry', 'runApplication', 'main', { rootTag, initialProps: {}, fabric: true });
  show(FIRST_SURFACE);

  /** Waits until the app has nothing left to load or to draw. */
  const settle = async (): Promise<void> => {
    const end = Date.now() + LONGEST_LOADING_MS;
    for (let quiet = 0; quiet < QUIET_LOOKS && Date.now() < end; ) {
      const before = drawings;
      await wait(LOOK_MS);
      quiet = drawings === before && !views().some(isSpinner) ? quiet + 1 : 0;
    }
  };

  const find = async (name: string): Promise<View> => {
    const end = Date.now() + PATIENCE_MS;
    while (Date.now() < end) {
      const found = views().find(
        (view) => (isField(view) || view.props.onClick) && nameOf(view) === name,
      );
      if (found) return found;
      await wait(LOOK_MS);
    }
    const texts = views().filter(isText).map(textOf).join(' | ');
    throw new Error(`Nothing is called "${name}". There are: ${texts}\n${[...faults].join('\n')}`);
  };

  /** A module of the app, by its path. */
  const load = (path: string): unknown => {
    const [id] =
      [...scope.__r.getModules()].find(([, { verboseName }]) => verboseName === path) ?? [];
    if (id === undefined) throw new Error(`The app has no module ${path}`);
    return scope.__r(id);
  };

  return {
    views,
    settle,
    find,
    /** The one-time password that was sent last. */
    code: () => lastCode,
    /** Errors, warnings and what a phone would refuse, since the last call. */
    takeFaults: (): readonly string[] => {
      const taken = [...faults];
      faults = new Set();
      return taken;
    },
    press: async (name: string): Promise<void> => {
      send(await find(name), 'topClick');
      await settle();
    },
    type: async (name: string, text: string): Promise<void> => {
      const field = await find(name);
      send(field, 'topFocus');
      send(field, 'topChange', { text, eventCount: 1 });
      await settle();
    },
    load,
    /** Android may end the screens and keep the process, and then starts the app in it with a link. */
    startAgain: async (link: string): Promise<void> => {
      const links = 'node_modules/react-native/Libraries/Linking/NativeIntentAndroid.js';
      (load(links) as AndroidLinks).default.getInitialURL = async () => link;
      scope.RN$stopSurface(FIRST_SURFACE);
      show(NEXT_SURFACE);
      await settle();
    },
  };
};
