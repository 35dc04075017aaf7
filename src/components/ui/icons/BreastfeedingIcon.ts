// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const BreastfeedingIcon = icon({ size: 'md' }, { source: require('./breastfeeding_icon.webp') });
