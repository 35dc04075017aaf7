// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const EditIconNew = icon({ size: 'sm' }, { source: require('./edit_icon_new.webp') });
