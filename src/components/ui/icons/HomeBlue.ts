// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const HomeBlue = icon({ size: 'sm' }, { source: require('./home_blue.webp') });
