// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const BlackGridViewIcon = icon({}, { source: require('./black_grid_view_icon.webp') });
