// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const WatchIcon = icon({}, { source: require('./watch_icon.webp'), size: 'md' });
