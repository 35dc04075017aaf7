// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const EditProfilePlaceHolder = icon(
  { size: 'sm' },
  { source: require('./edit_profile_place_holder.webp') },
);
