import { useEffect, useEffectEvent, useState } from 'react';
import { watchConnection } from '../../platform/device/network';

/** Whether the phone is connected. What failed for want of that is tried again once it is. */
export const useReconnect = (onRetry: () => void): boolean => {
  const [isOnline, setIsOnline] = useState(true);
  const retry = useEffectEvent(onRetry);
  useEffect(() => {
    let wasOffline = false;
    return watchConnection((online) => {
      setIsOnline(online);
      if (online && wasOffline) retry();
      wasOffline = !online;
    });
  }, []);
  return isOnline;
};
