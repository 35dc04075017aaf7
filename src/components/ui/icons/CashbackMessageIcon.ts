// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const CashbackMessageIcon = icon({ size: 'sm' }, { source: require('./cashback_message_icon.webp') });
