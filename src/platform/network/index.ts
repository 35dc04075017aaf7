import { addNetworkStateListener, getNetworkStateAsync, type NetworkState } from 'expo-network';
import { createListeners } from '@/common/listeners';

/** The phone's own check of the internet fails also on a Wi-Fi that lets through to the back end alone. */
export const isOnline = async () => (await getNetworkStateAsync()).isConnected !== false;

const isOpenIn = ({ isConnected, isInternetReachable }: NetworkState) =>
  isConnected !== false && isInternetReachable !== false;

const listeners = createListeners<[isConnected: boolean]>();
let last: boolean | undefined;
let watching: { remove: () => void } | undefined;

/** iPhones say at once how things stand, and Android whenever the signal gets stronger or weaker: that is no change. */
function watch() {
  getNetworkStateAsync().then(
    (state) => (last ??= isOpenIn(state)),
    () => {},
  );
  return addNetworkStateListener((state) => {
    const before = last;
    last = isOpenIn(state);
    if (before !== undefined && last !== before) listeners.tell(last);
  });
}

/** Tells of every change between online and offline. */
export function onConnectionChanged(listener: (isConnected: boolean) => void) {
  watching ??= watch();
  return listeners.add(listener);
}
