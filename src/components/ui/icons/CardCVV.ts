// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const CardCVV = icon({ style: { width: 268, height: 206 } }, { source: require('./card_cvv.webp') });
