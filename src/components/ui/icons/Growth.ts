// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const Growth = icon({ size: 'lg', iconName: 'growthIcon' }, { source: require('./growth.webp') });
