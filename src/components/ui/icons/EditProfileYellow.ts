// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const EditProfileYellow = icon({}, { source: require('./edit_profile_yellow.webp') });
