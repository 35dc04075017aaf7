// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const KidneyIcon = icon({ size: 'md' }, { source: require('./kidney_icon.webp') });
