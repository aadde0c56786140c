import { type ComponentType, type ReactNode, useEffect, useState } from 'react';
import { afterInteractions } from '../platform/input/afterInteractions';
import { loadPhoneNumbers } from '../platform/services/phoneNumbers';

type Load = () => Promise<ComponentType>;

const ahead: { readonly load: Load; readonly rehearsal?: Load }[] = [];

/**
 * A component whose code comes when it is first drawn, or ahead of that. When it doesn't come, the
 * nearest error boundary says so; drawn again, the component asks for it again.
 */
export const later = (load: Load, meanwhile: ReactNode = null, rehearsal?: Load) => {
  let loaded: ComponentType | undefined;
  const loadOnce = async () => {
    if (!loaded) [loaded] = await Promise.all([load(), loadPhoneNumbers()]);
    return loaded;
  };
  ahead.push({ load: loadOnce, rehearsal });

  return () => {
    const [Loaded, setLoaded] = useState(() => loaded);
    const [failure, setFailure] = useState<{ readonly error: unknown }>();
    useEffect(() => {
      if (Loaded) return;
      loadOnce().then(
        (component) => setLoaded(() => component),
        (error: unknown) => setFailure({ error }),
      );
    }, [Loaded]);
    if (failure) throw failure.error;
    return Loaded ? <Loaded /> : meanwhile;
  };
};

/** The first list has arrived by then, and nothing has to share the line with it. */
const LOAD_AHEAD_MS = 3000;

type Rehearse = (screen: ComponentType) => Promise<void>;

const idle = () => new Promise<void>((resolve) => void afterInteractions(resolve));

/** Loads one after the other while the app is idle, so that a lost connection finds them there. */
const loadAll = async (rehearse: Rehearse): Promise<void> => {
  for (const { load, rehearsal } of ahead) {
    await idle();
    try {
      await load();
      if (rehearsal) await rehearse(await rehearsal());
    } catch {
      // One that doesn't come now comes when it is needed.
    }
  }
};

export const loadAhead = (rehearse: Rehearse): (() => void) => {
  const timer = setTimeout(() => void loadAll(rehearse), LOAD_AHEAD_MS);
  return () => clearTimeout(timer);
};
