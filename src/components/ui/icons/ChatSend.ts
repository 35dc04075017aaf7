// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const ChatSend = icon({ style: { width: 24, height: 24 } }, { source: require('./chat_send.webp') });
