import { setStringAsync } from 'expo-clipboard';

/** Puts a text where other applications can paste it from. Tells whether the device let it. */
export const copyText = (text: string) => setStringAsync(text).catch(() => false);
