// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const InfoBlue = icon({ size: 'sm' }, { source: require('./info_blue.webp') });
