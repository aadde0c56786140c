import { useEffect, useEffectEvent, useState } from 'react';
import { watchConnection } from '../../platform/device/network';
import { useIsScreenInView } from '../../platform/layers/modalLayer';

/**
 * Whether the phone is connected. What failed for want of that is tried again once it is, and its
 * screen is on top.
 */
export const useReconnect = (onRetry: () => void): boolean => {
  const [isOnline, setIsOnline] = useState(true);
  const [wasOffline, setWasOffline] = useState(false);
  useEffect(
    () =>
      watchConnection((online) => {
        setIsOnline(online);
        if (!online) setWasOffline(true);
      }),
    [],
  );
  const isDue = useIsScreenInView() && isOnline && wasOffline;
  const retry = useEffectEvent(onRetry);
  useEffect(() => {
    if (!isDue) return;
    setWasOffline(false);
    retry();
  }, [isDue]);
  return isOnline;
};
