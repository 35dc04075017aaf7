// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const BankIcon = icon({ size: 'lg' }, { source: require('./bank_icon.webp') });
