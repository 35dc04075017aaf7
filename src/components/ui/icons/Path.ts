// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const Path = icon({}, { source: require('./path.webp'), style: { width: 12, height: 10 } });
