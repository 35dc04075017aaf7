// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const EditProfile = icon({}, { source: require('./edit_profile.webp') });
