// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const BlackListViewIcon = icon({}, { source: require('./black_list_view_icon.webp') });
