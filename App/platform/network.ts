import { addNetworkStateListener, getNetworkStateAsync, type NetworkState } from 'expo-network';

// What the system can't tell counts as connected: a request then says what is wrong.
const isConnected = ({ isConnected: connected }: NetworkState): boolean => connected !== false;

/** Tells now and at every change whether the phone is connected. Gives the step that ends it. */
export const watchConnection = (tell: (isOnline: boolean) => void): (() => void) => {
  const subscription = addNetworkStateListener((state) => tell(isConnected(state)));
  getNetworkStateAsync().then(
    (state) => tell(isConnected(state)),
    () => {},
  );
  return () => subscription.remove();
};
