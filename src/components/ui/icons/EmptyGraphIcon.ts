// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const EmptyGraphIcon = icon({}, { source: require('./empty_graph_icon.webp') });
