// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const WhiteGridViewIcon = icon({}, { source: require('./white_grid_view_icon.webp') });
