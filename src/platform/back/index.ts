import { BackHandler } from 'react-native';

/**
 * The back key of the phone; in a browser its "back" and Escape. A listener that returns true has handled
 * the press; the last one added is asked first.
 */
export function onBackPress(listener: () => boolean) {
  const subscription = BackHandler.addEventListener('hardwareBackPress', listener);
  return () => subscription.remove();
}

export const exitApp = () => BackHandler.exitApp();
