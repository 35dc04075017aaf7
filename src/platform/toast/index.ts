import { ToastAndroid } from 'react-native';
import { target } from '@/platform/os';

/** A short line over the screen, which only Android has. */
export function showToast(text: string) {
  if (target === 'android') ToastAndroid.show(text, ToastAndroid.SHORT);
}
