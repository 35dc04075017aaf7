import { Linking } from 'react-native';
import { mayOpenAddress } from '@/helpers/ownHosts';
import { followBanner } from '../followBanner';
import { isOwnLink } from './model';

/** Opens what a link of the operator leads to, in the application or outside of it. */
export async function followLink(link: string) {
  if (isOwnLink(link)) await followBanner({ url: link });
  else if (mayOpenAddress(link)) await Linking.openURL(link).catch(() => {});
}
