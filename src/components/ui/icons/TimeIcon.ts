// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const TimeIcon = icon({ size: 'sm' }, { source: require('./time_icon.webp') });
