// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const ManageProfileIcon = icon({ size: 'sm' }, { source: require('./manage_profile_icon.webp') });
