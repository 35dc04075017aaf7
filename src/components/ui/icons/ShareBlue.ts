// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const ShareBlue = icon(
  { size: 'sm', iconName: 'shareBlueIcon' },
  { source: require('./share_blue.webp') },
);
