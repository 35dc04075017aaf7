// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const SavingsMessageIcon = icon({ size: 'sm' }, { source: require('./savings_message_icon.webp') });
