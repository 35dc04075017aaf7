// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const VegetarianIcon = icon({ size: 'md' }, { source: require('./vegetarian_icon.webp') });
