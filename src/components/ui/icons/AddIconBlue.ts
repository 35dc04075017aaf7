// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const AddIconBlue = icon({ size: 'sm' }, { source: require('./add_icon_blue.webp') });
