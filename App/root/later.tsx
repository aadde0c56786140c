import { type ComponentType, type ReactNode, useEffect, useState } from 'react';
import { afterInteractions } from '../platform/input/afterInteractions';
import { loadPhoneNumbers } from '../platform/services/phoneNumbers';

type Load = () => Promise<ComponentType>;

const ahead: Load[] = [];

/**
 * A component whose code comes when it is first drawn, or ahead of that. When it doesn't come, the
 * nearest error boundary says so; drawn again, the component asks for it again.
 */
export const later = (load: Load, meanwhile: ReactNode = null) => {
  let loaded: ComponentType | undefined;
  const loadOnce = async () => {
    if (!loaded) [loaded] = await Promise.all([load(), loadPhoneNumbers()]);
    return loaded;
  };
  ahead.push(loadOnce);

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

const idle = () => new Promise<void>((resolve) => void afterInteractions(resolve));

/** Loads one after the other while the app is idle, so that a lost connection finds them there. */
export const loadAhead = async (): Promise<void> => {
  for (const load of ahead) {
    await idle();
    // One that doesn't come now comes when it is needed.
    await load().catch(() => {});
  }
};
