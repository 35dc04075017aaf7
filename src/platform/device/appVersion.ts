/*
 * The installed application's version, else the Expo configuration's, else `0.0.0`.
 */
import { nativeApplicationVersion } from 'expo-application';
import Constants from 'expo-constants';

export const appVersion = nativeApplicationVersion ?? Constants.expoConfig?.version ?? '0.0.0';
