// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const CoinSavingsIcon = icon({ size: 'lg' }, { source: require('./coin_savings_icon.webp') });
