// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const SearchSendIcon = icon({ size: 'sm' }, { source: require('./search_send_icon.webp') });
