// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const EditYellow = icon({ size: 'sm' }, { source: require('./edit_yellow.webp') });
