// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const AlcoholIcon = icon({ size: 'md' }, { source: require('./alcohol_icon.webp') });
