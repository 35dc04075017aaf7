// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const HomeIcon = icon({ style: { width: 32, height: 32 } }, { source: require('./home_icon.webp') });
