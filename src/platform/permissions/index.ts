import { getRecordingPermissionsAsync, requestRecordingPermissionsAsync } from 'expo-audio';
import { getCameraPermissionsAsync, requestCameraPermissionsAsync } from 'expo-image-picker';
import { getForegroundPermissionsAsync, requestForegroundPermissionsAsync } from 'expo-location';
import { Linking, PermissionsAndroid, Platform } from 'react-native';
import type { PermissionStatus, PermissionWord } from './types';

export type { PermissionStatus, PermissionWord } from './types';

type Answer = { granted: boolean; canAskAgain: boolean; status: string };

const statusOf = ({ granted, canAskAgain, status }: Answer): PermissionStatus => {
  if (granted) return 'authorized';
  if (status === 'undetermined') return 'undetermined';
  // iPhones ask once, so that no refusal there is more final than another.
  return canAskAgain || Platform.OS === 'ios' ? 'denied' : 'restricted';
};

const facilities = {
  camera: { check: getCameraPermissionsAsync, request: requestCameraPermissionsAsync },
  microphone: { check: getRecordingPermissionsAsync, request: requestRecordingPermissionsAsync },
  location: { check: getForegroundPermissionsAsync, request: requestForegroundPermissionsAsync },
};

const { READ_EXTERNAL_STORAGE, WRITE_EXTERNAL_STORAGE } = PermissionsAndroid.PERMISSIONS;
// From Android 13 on nobody is granted these two, nor does keeping one's own files need them.
const needsStorage = Platform.OS === 'android' && Platform.Version < 33;

async function storage(isAsked: boolean): Promise<PermissionStatus> {
  if (!needsStorage) return 'authorized';
  if (await PermissionsAndroid.check(WRITE_EXTERNAL_STORAGE)) return 'authorized';
  if (!isAsked) return 'undetermined';
  const answers = await PermissionsAndroid.requestMultiple([WRITE_EXTERNAL_STORAGE, READ_EXTERNAL_STORAGE]);
  const answer = answers[WRITE_EXTERNAL_STORAGE];
  if (answer === 'granted') return 'authorized';
  return answer === 'never_ask_again' ? 'restricted' : 'denied';
}

/** What the user has decided so far; asks nothing. */
export const checkPermission = async (word: PermissionWord) =>
  word === 'storage' ? storage(false) : statusOf(await facilities[word].check());

/** Asks the user, unless they have decided for good. */
export const requestPermission = async (word: PermissionWord) =>
  word === 'storage' ? storage(true) : statusOf(await facilities[word].request());

/** Opens the page of the system settings where the user can change a refusal. */
export const openSettings = () => Linking.openSettings();
