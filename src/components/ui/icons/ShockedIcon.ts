// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const ShockedIcon = icon({ size: 'sm' }, { source: require('./shocked_icon.webp') });
