// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const RxIc = icon({ source: require('./rx_ic.webp'), size: 'md' });
