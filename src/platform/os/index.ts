import { Platform } from 'react-native';

/** Where the code runs. */
export const target: 'android' | 'ios' | 'web' =
  Platform.OS === 'ios' || Platform.OS === 'web' ? Platform.OS : 'android';

/** What the back end is told: a browser counts as Android. */
export const osName: 'android' | 'ios' = target === 'ios' ? 'ios' : 'android';
