// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const GreyInfoIcon = icon({}, { source: require('./grey_info_icon.webp') });
