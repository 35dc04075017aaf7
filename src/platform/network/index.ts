import { addNetworkStateListener, getNetworkStateAsync, type NetworkState } from 'expo-network';
import { createListeners } from '@/common/listeners';

/** The phone's own check of the internet fails also on a Wi-Fi that lets through to the back end alone. */
const isConnectedIn = ({ isConnected }: NetworkState) => isConnected !== false;

export const isOnline = async () => isConnectedIn(await getNetworkStateAsync());

const listeners = createListeners<[isConnected: boolean]>();
let last: NetworkState | undefined;
let watching: { remove: () => void } | undefined;

/** iPhones say at once how things stand, and Android whenever the signal gets stronger or weaker: that is no change. */
function watch() {
  getNetworkStateAsync().then(
    (state) => (last ??= state),
    () => {},
  );
  return addNetworkStateListener((state) => {
    const before = last;
    last = state;
    const isSame =
      before?.isConnected === state.isConnected && before?.isInternetReachable === state.isInternetReachable;
    if (before && !isSame) listeners.tell(isConnectedIn(state));
  });
}

/** Tells of every change between online and offline, and when a connection has got better or worse. */
export function onConnectionChanged(listener: (isConnected: boolean) => void) {
  watching ??= watch();
  return listeners.add(listener);
}
