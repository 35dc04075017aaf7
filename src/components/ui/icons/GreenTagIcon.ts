// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const GreenTagIcon = icon(
  { size: 'sm', iconName: 'greenTagIcon' },
  { source: require('./green_tag_icon.webp') },
);
