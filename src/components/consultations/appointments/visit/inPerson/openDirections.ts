import { Linking } from 'react-native';
import { setBugFenderLog } from '@/platform/logging';
import { target } from '@/platform/os';

/** Leads to a hospital: in the phone's map application, for which a page of its own stands in browsers. */
export async function openDirections(name: string, city: string) {
  const place = encodeURIComponent(`${name}, ${city}`);
  const address =
    target === 'web'
      ? `https://www.google.com/maps/dir/?api=1&destination=${place}`
      : `google.navigation:q=${place}`;
  const isOpen = await Linking.canOpenURL(address)
    .then((isPossible) => isPossible && Linking.openURL(address).then(() => true))
    .catch(() => false);
  if (!isOpen) void setBugFenderLog('FAILED_OPEN_URL', address);
}
