// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const NonVegetarianIcon = icon({ size: 'md' }, { source: require('./non_vegetarian_icon.webp') });
