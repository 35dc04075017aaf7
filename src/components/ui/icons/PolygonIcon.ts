// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const PolygonIcon = icon({ size: 'sm' }, { source: require('./polygon_icon.webp') });
