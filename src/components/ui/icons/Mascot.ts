// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const Mascot = icon({ size: 'lg', iconName: 'mascotIcon' }, { source: require('./mascot.webp') });
