// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const CAPIcon = icon({ size: 'sm' }, { source: require('./cap_icon.webp') });
