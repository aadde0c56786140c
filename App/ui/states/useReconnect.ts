import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { watchConnection } from '../../platform/device/network';
import { useIsScreenInView } from '../../platform/layers/modalLayer';

/**
 * Whether the phone is connected. What failed for want of that is tried again once it is, and its
 * screen is on top.
 */
export const useReconnect = (onRetry: () => void): boolean => {
  const [isOnline, setIsOnline] = useState(true);
  const isInView = useIsScreenInView();
  const wasOffline = useRef(false);
  const retry = useEffectEvent(onRetry);
  useEffect(
    () =>
      watchConnection((online) => {
        setIsOnline(online);
        if (!online) wasOffline.current = true;
      }),
    [],
  );
  useEffect(() => {
    if (!isOnline || !isInView || !wasOffline.current) return;
    wasOffline.current = false;
    retry();
  }, [isOnline, isInView]);
  return isOnline;
};
