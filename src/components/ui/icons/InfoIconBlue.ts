// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const InfoIconBlue = icon({ size: 'sm' }, { source: require('./info_icon_blue.webp') });
