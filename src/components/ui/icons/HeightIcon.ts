// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const HeightIcon = icon({ size: 'sm' }, { source: require('./height_icon.webp') });
