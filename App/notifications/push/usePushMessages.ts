/*
 * Starts listening for push messages once there is a token and interactions are over, and stops
 * when the token changes or the component goes.
 */
import { useEffect } from 'react';
import { useSelector } from 'react-redux';
import { getToken } from '../../accounts/session/sessionSelectors';
import { afterInteractions } from '../../platform/input/afterInteractions';
import { startFirebase } from './pushNotifications';

/** Receives messages for as long as somebody is signed in. */
export const usePushMessages = (): void => {
  const token = useSelector(getToken);
  useEffect(() => {
    if (!token) return;
    // Holds the way to call off the start until it happens, then the way to end the listening; the
    // cleanup calls whichever is current.
    let stop = afterInteractions(() => {
      stop = startFirebase();
    });
    return () => stop();
  }, [token]);
};
