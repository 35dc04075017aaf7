// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const WhiteListViewIcon = icon({}, { source: require('./white_list_view_icon.webp') });
