import { Linking } from 'react-native';
import { AppConfig } from '@/config/AppConfig';
import { withQuery } from '@/helpers/links';

const CHAT = 'https://api.whatsapp.com/send/';

/** Opens a chat with the pharmacy, its first message already written. */
export function orderByWhatsapp() {
  const { whatsappMessage: text, whatsappNumber } = AppConfig.Configuration.WHATSAPP_TO_ORDER;
  Linking.openURL(withQuery(CHAT, { text, phone: `91${whatsappNumber}` })).catch(() => {});
}
