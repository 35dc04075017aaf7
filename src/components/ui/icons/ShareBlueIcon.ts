// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const ShareBlueIcon = icon({}, { source: require('./share_blue_icon.webp') });
