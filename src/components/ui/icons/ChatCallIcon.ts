// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const ChatCallIcon = icon({ size: 'lg' }, { source: require('./chat_call_icon.webp') });
