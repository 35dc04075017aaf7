// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const HappyIcon = icon({ size: 'sm' }, { source: require('./happy_icon.webp') });
