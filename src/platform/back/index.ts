import { BackHandler } from 'react-native';

/** The hardware back key (on the web: Escape). A listener that returns true has handled the press; the last one added is asked first. */
export function onBackPress(listener: () => boolean) {
  const subscription = BackHandler.addEventListener('hardwareBackPress', listener);
  return () => subscription.remove();
}

export const exitApp = () => BackHandler.exitApp();
