import { addNetworkStateListener, getNetworkStateAsync, type NetworkState } from 'expo-network';
import { createListeners } from '@/common/listeners';

const isConnectedIn = ({ isConnected, isInternetReachable }: NetworkState) =>
  isConnected !== false && isInternetReachable !== false;

export const isOnline = async () => isConnectedIn(await getNetworkStateAsync());

const listeners = createListeners<[isConnected: boolean]>();
let last: boolean | undefined;
let watching: { remove: () => void } | undefined;

/** iPhones say at once how things stand, and Android whenever the signal gets stronger or weaker: that is no change. */
function watch() {
  isOnline().then(
    (now) => (last ??= now),
    () => {},
  );
  return addNetworkStateListener((state) => {
    const before = last;
    last = isConnectedIn(state);
    if (before !== undefined && last !== before) listeners.tell(last);
  });
}

/** Tells of every change between online and offline. */
export function onConnectionChanged(listener: (isConnected: boolean) => void) {
  watching ??= watch();
  return listeners.add(listener);
}
