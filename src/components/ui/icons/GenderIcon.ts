// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const GenderIcon = icon({ size: 'sm' }, { source: require('./gender_icon.webp') });
