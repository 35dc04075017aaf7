// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const EditProfileIcon = icon({}, { source: require('./edit_profile_icon.webp') });
