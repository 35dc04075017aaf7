// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const CTChat = icon({ style: { width: 18, height: 16 } }, { source: require('./ct_chat.webp') });
