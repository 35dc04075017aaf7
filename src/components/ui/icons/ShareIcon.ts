// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const ShareIcon = icon({}, { source: require('./share_icon.webp') });
