import { getNetworkStateAsync } from 'expo-network';

export async function isOnline() {
  const { isConnected, isInternetReachable } = await getNetworkStateAsync();
  return isConnected !== false && isInternetReachable !== false;
}
