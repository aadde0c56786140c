import { createModules, Emitter, type Fetch } from './nativeModules';
import type { Phone } from './phones';

type Callable = () => Readonly<Record<string, (...details: unknown[]) => void>>;

/** React Native's levels of messages are log, info, warning and error. */
const WARNING = 2;

/** A module that has all methods. */
const complete = (module: object): object =>
  new Proxy(module, {
    get: (_, name) => {
      if (name in module) return Reflect.get(module, name);
      // Code that awaits a module must not take it for a promise.
      if (typeof name === 'symbol' || name === 'then') return undefined;
      if (name === 'getConstants') return () => ({});
      return Reflect.get(Emitter.prototype, name) ?? (async () => undefined);
    },
  });

type Step = (...details: unknown[]) => void;

/** Phones number their timers. None of them keeps the tests from ending. */
const numbered =
  (start: (step: Step, ms?: number, ...details: unknown[]) => NodeJS.Timeout) =>
  (step: Step, ms?: number, ...details: unknown[]): number =>
    Number(start(step, ms, ...details).unref());

/** What a phone's JavaScript engine and React Native's C++ put into the global scope. */
export const createGlobals = (phone: Phone, fetch: Fetch, addFault: (fault: string) => void) => {
  const modules = new Map(Object.entries(createModules(phone, fetch, addFault)));
  const moduleNamed = (name: string) => {
    const module = modules.get(name);
    return module && complete(module);
  };
  const allModules = new Proxy({}, { get: (_, name) => moduleNamed(String(name)) });
  const callables = new Map<string, Callable>();
  const globals = {
    // The key-value store keeps to memory in a test.
    process: { env: { JEST_WORKER_ID: '1' } },
    setTimeout: numbered(setTimeout),
    setInterval: numbered(setInterval),
    clearTimeout,
    clearInterval,
    requestAnimationFrame: (step: (now: number) => void) =>
      numbered(setTimeout)(() => step(performance.now()), 16),
    cancelAnimationFrame: clearTimeout,
    TextEncoder,
    atob,
    btoa,
    nativePerformanceNow: () => performance.now(),
    nativeLoggingHook: (message: string, level: number) => {
      if (level >= WARNING) addFault(message);
    },
    HermesInternal: { hasPromise: () => true },
    RN$Bridgeless: true,
    RN$registerCallableModule: (name: string, module: Callable) => callables.set(name, module),
    RN$LegacyInterop_UIManager_getConstants: () => ({}),
    RN$LegacyInterop_UIManager_getConstantsForViewManager: () => ({ Commands: {} }),
    RN$LegacyInterop_UIManager_getDefaultEventTypes: () => ({}),
    __nativeComponentRegistry__hasComponent: () => true,
    __turboModuleProxy: (name: string) => moduleNamed(name) ?? null,
    nativeModuleProxy: allModules,
    expo: {
      EventEmitter: Emitter,
      SharedObject: Emitter,
      SharedRef: Emitter,
      NativeModule: Emitter,
      modules: allModules,
      getViewConfig: () => ({ validAttributes: {}, directEventTypes: {} }),
    },
  };
  return {
    globals,
    /** Calls what the app has registered for its native side. */
    call: (module: string, method: string, ...details: unknown[]): void =>
      callables
        .get(module)?.()
        [method]?.(...details),
  };
};
