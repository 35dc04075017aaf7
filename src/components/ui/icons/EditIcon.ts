// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const EditIcon = icon({ size: 'sm' }, { source: require('./edit_icon.webp') });
