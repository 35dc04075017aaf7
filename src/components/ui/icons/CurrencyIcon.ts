// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const CurrencyIcon = icon({ size: 'sm' }, { source: require('./currency_icon.webp') });
