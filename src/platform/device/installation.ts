import { getAndroidId, getIosIdForVendorAsync } from 'expo-application';
import { randomUUID } from 'expo-crypto';
import { deviceType, DeviceType, osVersion } from 'expo-device';
import { Platform } from 'react-native';

export const systemVersion = osVersion ?? '';
export const isTablet = deviceType === DeviceType.TABLET;

let id: string | undefined;

/** An identifier of this installation that stays the same between starts, whoever signs in or out. */
export async function uniqueId() {
  id ??= (Platform.OS === 'ios' ? await getIosIdForVendorAsync() : getAndroidId()) || randomUUID();
  return id;
}
