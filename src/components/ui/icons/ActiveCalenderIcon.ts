// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const ActiveCalenderIcon = icon({ size: 'sm' }, { source: require('./active_calender_icon.webp') });
