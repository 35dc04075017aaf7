// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const DotIcon = icon({ size: 'sm' }, { source: require('./dot_icon.webp') });
