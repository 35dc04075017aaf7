// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const FilterGreenIcon = icon({ source: require('./filter_green_icon.webp'), size: 'md' });
