// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const AccountCircleDarkIcon = icon(
  { size: 'sm' },
  { source: require('./account_circle_dark_icon.webp') },
);
