// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const CloseCal = icon(
  { size: 'md', iconName: 'closeCalIcon' },
  { source: require('./close_cal.webp') },
);
