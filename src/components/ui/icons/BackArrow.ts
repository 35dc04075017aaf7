// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const BackArrow = icon({ style: { width: 25, height: 16 } }, { source: require('./back_arrow.webp') });
