// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const InfoWhite = icon({ size: 'sm' }, { source: require('./info_white.webp') });
