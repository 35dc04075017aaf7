import { Linking } from 'react-native';
import { showAlert } from '@/platform/alerts';

/** Begins a chat with a number, which comes without its country code. */
export function openChat(number: string, message?: string | null) {
  const query = `text=${encodeURIComponent(message ?? '')}&phone=${encodeURIComponent(`91${number}`)}`;
  Linking.openURL(`whatsapp://send?${query}`).catch(() =>
    showAlert('Make sure WhatsApp installed on your device'),
  );
}
