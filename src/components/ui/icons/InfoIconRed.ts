// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const InfoIconRed = icon({ size: 'sm' }, { source: require('./info_icon_red.webp') });
