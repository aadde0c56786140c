import { type ComponentType, Suspense, startTransition, use, useEffect, useState } from 'react';
import { ErrorBoundary } from '../ui/states/ErrorBoundary';
import { loadAhead } from './later';

const never = new Promise<never>(() => {});

/** What is drawn before it never comes onto the screen. */
const Curtain = (): null => use(never);

const Over = ({ onOver }: { readonly onOver: () => void }) => {
  useEffect(onOver, [onOver]);
  return null;
};

interface Play {
  readonly Screen: ComponentType;
  readonly onOver: () => void;
}

/**
 * Draws screens unseen while the app idles: what runs for the first time takes much longer, and would
 * otherwise do so between a tap and its screen.
 */
export const Rehearsal = () => {
  const [play, setPlay] = useState<Play>();
  useEffect(
    () =>
      loadAhead(
        (Screen) =>
          new Promise<void>((resolve) => {
            const onOver = () => {
              setPlay(undefined);
              resolve();
            };
            // It gives way to all that happens on the screen.
            startTransition(() => setPlay({ Screen, onOver }));
          }),
      ),
    [],
  );
  if (!play) return null;
  const over = <Over onOver={play.onOver} />;
  return (
    <ErrorBoundary whenFailed={() => over}>
      <Suspense fallback={over}>
        <play.Screen />
        <Curtain />
      </Suspense>
    </ErrorBoundary>
  );
};
