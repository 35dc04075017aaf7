// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const PremiumIcon = icon({ size: 'sm' }, { source: require('./premium_icon.webp') });
