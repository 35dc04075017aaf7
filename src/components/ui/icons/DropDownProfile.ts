// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const DropDownProfile = icon(
  { style: { width: 12, height: 6, resizeMode: 'contain' } },
  { source: require('./drop_down_profile.webp') },
);
