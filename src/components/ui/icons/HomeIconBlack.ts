// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const HomeIconBlack = icon({ size: 'sm' }, { source: require('./home_icon_black.webp') });
