import * as LaunchScreen from 'expo-splash-screen';

/** Keeps the phone's own launch picture in front until `hideLaunchScreen`. Call it before anything is drawn. */
export function keepLaunchScreen() {
  void LaunchScreen.preventAutoHideAsync().catch(() => {});
}

export function hideLaunchScreen() {
  void LaunchScreen.hideAsync().catch(() => {});
}
