// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const BhimIcon = icon({ size: 'lg' }, { source: require('./bhim_icon.webp') });
