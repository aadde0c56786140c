import { useEffect, useEffectEvent, useState } from 'react';

const TICK_MS = 1001;

interface Count {
  readonly left: number;
  /** Epoch milliseconds. Timers stand still while another app is in front, the clock doesn't. */
  readonly end: number;
}

const countFrom = (ticks: number): Count => ({ left: ticks, end: Date.now() + ticks * TICK_MS });

/** Counts seconds down to 0, from the beginning or whenever it is told to. */
export const useCountdown = (
  from = 0,
  onEnd: () => void = () => {},
): readonly [secondsLeft: number, start: (seconds: number) => void] => {
  const [{ left, end }, setCount] = useState(() => countFrom(from));
  const isRunning = left > 0;
  const finish = useEffectEvent(onEnd);

  useEffect(() => {
    if (!isRunning) return;
    const timer = setInterval(() => {
      const next = Math.max(0, Math.round((end - Date.now()) / TICK_MS));
      setCount({ left: next, end });
      if (next === 0) finish();
    }, TICK_MS);
    return () => clearInterval(timer);
  }, [isRunning, end]);

  return [left, (seconds) => setCount(countFrom(seconds))];
};
