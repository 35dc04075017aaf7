// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const EditIconNewOrange = icon({ size: 'sm' }, { source: require('./edit_icon_new_orange.webp') });
