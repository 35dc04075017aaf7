// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const Card = icon({ style: { width: 28, height: 28 } }, { source: require('./card.webp') });
