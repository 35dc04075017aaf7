// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const Night = icon({ size: 'sm', iconName: 'nightIcon' }, { source: require('./night.webp') });
