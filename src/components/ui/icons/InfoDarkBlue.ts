// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const InfoDarkBlue = icon({ size: 'sm' }, { source: require('./info_dark_blue.webp') });
