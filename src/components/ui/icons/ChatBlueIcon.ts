// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const ChatBlueIcon = icon({ size: 'sm' }, { source: require('./chat_blue_icon.webp') });
