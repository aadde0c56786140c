import { useEffect, useEffectEvent } from 'react';
import { useCountdown } from '../useCountdown';

const RESEND_AFTER_SECONDS = 30;

/** Counts from each request for a password until the next one may be made. */
export const useResendCountdown = (isAsking: boolean, isOverEarly = false): number => {
  const [secondsLeft, start] = useCountdown();
  const startAgain = useEffectEvent(start);
  useEffect(() => {
    if (isAsking) startAgain(RESEND_AFTER_SECONDS);
  }, [isAsking]);
  useEffect(() => {
    if (isOverEarly) startAgain(0);
  }, [isOverEarly]);
  return secondsLeft;
};
