import { type ComponentType, type ReactNode, useEffect, useState } from 'react';
import { afterInteractions } from '../platform/input/afterInteractions';
import { loadPhoneNumbers } from '../platform/services/phoneNumbers';

const loads: (() => Promise<ComponentType>)[] = [];

/**
 * A component whose code comes when it is first drawn, or ahead of that. When it doesn't come, the
 * nearest error boundary says so; drawn again, the component asks for it again.
 */
export const later = (load: () => Promise<ComponentType>, meanwhile: ReactNode = null) => {
  let loaded: ComponentType | undefined;
  const loadOnce = async () => {
    if (!loaded) [loaded] = await Promise.all([load(), loadPhoneNumbers()]);
    return loaded;
  };
  loads.push(loadOnce);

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

/** Loads one after the other while the app is idle, so that a lost connection finds them there. */
const loadNext = ([load, ...rest]: typeof loads): void => {
  if (!load) return;
  afterInteractions(() => {
    // One that doesn't come now comes when it is needed.
    load()
      .catch(() => {})
      .then(() => loadNext(rest));
  });
};

export const loadAhead = (): void => {
  setTimeout(() => loadNext(loads), LOAD_AHEAD_MS);
};
