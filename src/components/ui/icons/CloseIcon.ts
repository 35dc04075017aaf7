// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const CloseIcon = icon({ width: 10, height: 10 }, { source: require('./close_icon.webp') });
