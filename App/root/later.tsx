import { type ComponentType, type ReactNode, useEffect, useState } from 'react';
import { whenIdle } from '../platform/input/afterInteractions';

type Load = () => Promise<ComponentType>;

const ahead: Load[] = [];

/**
 * A component whose code comes when it is first drawn, or ahead of that. When it doesn't come, the
 * nearest error boundary says so; drawn again, the component asks for it again. What most people open
 * next is loaded before all others.
 */
export const later = (load: Load, meanwhile: ReactNode = null, isNext = false) => {
  let loaded: ComponentType | undefined;
  const loadOnce = async () => {
    loaded ??= await load();
    return loaded;
  };
  if (isNext) ahead.unshift(loadOnce);
  else ahead.push(loadOnce);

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

/** Until then people look at the first list or open a row of it, and nothing is to get in their way. */
const OTHERS_AFTER_MS = 3000;

/**
 * Loads what comes next at once, and all others one after the other while the app is idle, so that a
 * lost connection finds them there. One that doesn't come now comes when it is needed.
 */
export const loadAhead = async (): Promise<void> => {
  const [next, ...others] = ahead;
  if (!next) return;
  await next().catch(() => {});
  await new Promise((resolve) => setTimeout(resolve, OTHERS_AFTER_MS));
  for (const load of others) {
    await whenIdle();
    await load().catch(() => {});
  }
};
