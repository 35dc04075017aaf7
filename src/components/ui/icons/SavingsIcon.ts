// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const SavingsIcon = icon({ size: 'sm' }, { source: require('./savings_icon.webp') });
