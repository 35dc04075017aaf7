// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const CalenderBlueIcon = icon({ size: 'sm' }, { source: require('./calender_blue_icon.webp') });
