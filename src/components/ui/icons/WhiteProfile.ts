// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const WhiteProfile = icon({ size: 'md' }, { source: require('./white_profile.webp') });
