// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const BagBlue = icon({ size: 'sm' }, { source: require('./bag_blue.webp') });
