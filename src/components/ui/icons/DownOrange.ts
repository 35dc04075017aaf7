// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const DownOrange = icon({ size: 'sm' }, { source: require('./down_orange.webp') });
