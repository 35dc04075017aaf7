import { Share } from 'react-native';

/** Offers a text to the other applications. False when the user closed the system's share sheet. */
export async function shareText(message: string) {
  const { action } = await Share.share({ message });
  return action !== Share.dismissedAction;
}
