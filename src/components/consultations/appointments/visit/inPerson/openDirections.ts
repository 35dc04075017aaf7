import { Linking } from 'react-native';
import { setBugFenderLog } from '@/platform/logging';
import { target } from '@/platform/os';

/** Leads to a hospital: in the map application, and in the browser where there is none. */
export async function openDirections(name: string, city: string) {
  const place = encodeURIComponent(`${name}, ${city}`);
  const address = `google.navigation:q=${place}`;
  if (target !== 'web' && (await Linking.canOpenURL(address).catch(() => false))) {
    const isOpen = await Linking.openURL(address).then(
      () => true,
      () => false,
    );
    if (isOpen) return;
  }
  if (target !== 'web') void setBugFenderLog('FAILED_OPEN_URL', address);
  await Linking.openURL(`https://www.google.com/maps/dir/?api=1&destination=${place}`).catch(() => {});
}
