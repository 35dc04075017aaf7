// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const PhrNoDataIcon = icon({ size: 'md' }, { source: require('./phr_no_data_icon.webp') });
