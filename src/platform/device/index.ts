import { getAndroidId, getIosIdForVendorAsync, nativeApplicationVersion } from 'expo-application';
import Constants from 'expo-constants';
import { randomUUID } from 'expo-crypto';
import { deviceType, DeviceType, osVersion } from 'expo-device';
import { Platform } from 'react-native';

export const appVersion = nativeApplicationVersion ?? Constants.expoConfig?.version ?? '0.0.0';
export const systemVersion = osVersion ?? '';
export const isTablet = deviceType === DeviceType.TABLET;

let id: string | undefined;

/** An identifier of this installation that stays the same between starts, whoever signs in or out. */
export async function uniqueId() {
  id ??= (Platform.OS === 'ios' ? await getIosIdForVendorAsync() : getAndroidId()) || randomUUID();
  return id;
}
