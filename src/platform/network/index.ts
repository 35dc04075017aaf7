import { addNetworkStateListener, getNetworkStateAsync, type NetworkState } from 'expo-network';

const isConnectedIn = ({ isConnected, isInternetReachable }: NetworkState) =>
  isConnected !== false && isInternetReachable !== false;

export const isOnline = async () => isConnectedIn(await getNetworkStateAsync());

/** Tells of every change between online and offline. */
export function onConnectionChanged(listener: (isConnected: boolean) => void) {
  let last: boolean | undefined;
  const subscription = addNetworkStateListener((state) => {
    const now = isConnectedIn(state);
    if (now !== last) listener(now);
    last = now;
  });
  return () => subscription.remove();
}
