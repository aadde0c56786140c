import { useEffect, useEffectEvent } from 'react';
import { DeviceEventEmitter } from 'react-native';
import { isIos } from '../platform/device/deviceInfo';

/** Through it any part of the app can press a download control that is on the screen. */
export const appEventEmitter = DeviceEventEmitter;

export const DOWNLOAD_EVENTS = {
  /** With the `itemId` of a record: all its documents. */
  DOWNLOAD_ALL: 'DOWNLOAD',
  /** Followed by "_" and the id of a document, and with it as `documentId`. */
  DOWNLOAD_DOCUMENT: 'DOWNLOAD_DOCUMENT',
} as const;

/** Hears an event for as long as the control is on the screen; on Android only. */
export const useAppEvent = <Payload>(name: string, handle: (payload: Payload) => void): void => {
  const hear = useEffectEvent(handle);
  useEffect(() => {
    if (isIos()) return;
    const subscription = appEventEmitter.addListener(name, (payload: Payload) => hear(payload));
    return () => subscription.remove();
  }, [name]);
};
