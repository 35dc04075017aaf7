// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const BloodIcon = icon({ size: 'sm' }, { source: require('./blood_icon.webp') });
