// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const InactiveCalenderIcon = icon(
  { size: 'sm', resizeMode: 'contain' },
  { source: require('./inactive_calender_icon.webp') },
);
