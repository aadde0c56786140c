import { addNetworkStateListener, getNetworkStateAsync, type NetworkState } from 'expo-network';

// What the system can't tell counts as connected: a request then says what is wrong.
const hasConnection = ({ isConnected: connected }: NetworkState): boolean => connected !== false;

export const isConnected = async (): Promise<boolean> => {
  try {
    return hasConnection(await getNetworkStateAsync());
  } catch {
    return true;
  }
};

/** Tells now and at every change whether the phone is connected. Gives the step that ends it. */
export const watchConnection = (tell: (isOnline: boolean) => void): (() => void) => {
  const subscription = addNetworkStateListener((state) => tell(hasConnection(state)));
  getNetworkStateAsync().then(
    (state) => tell(hasConnection(state)),
    () => {},
  );
  return () => subscription.remove();
};
