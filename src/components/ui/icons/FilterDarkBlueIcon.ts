// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const FilterDarkBlueIcon = icon({ source: require('./filter_dark_blue_icon.webp'), size: 'md' });
