import * as Application from 'expo-application';
import Constants from 'expo-constants';
import * as Device from 'expo-device';
import { storage } from '@/platform/storage';

export const appVersion = Application.nativeApplicationVersion ?? Constants.expoConfig?.version ?? '0.0.0';
export const systemVersion = Device.osVersion ?? '';
export const isTablet = Device.deviceType === Device.DeviceType.TABLET;

const ID_KEY = 'deviceUniqueId';

/** An identifier of this installation that stays the same between starts. */
export async function uniqueId() {
  const known = await storage.get(ID_KEY);
  if (known) return known;
  const id = crypto.randomUUID?.() ?? `${Date.now().toString(16)}-${Math.random().toString(16).slice(2)}`;
  await storage.set(ID_KEY, id);
  return id;
}
