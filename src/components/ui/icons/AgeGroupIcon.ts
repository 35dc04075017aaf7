// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const AgeGroupIcon = icon({ size: 'sm' }, { source: require('./age_group_icon.webp') });
