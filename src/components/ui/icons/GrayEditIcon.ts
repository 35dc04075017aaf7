// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const GrayEditIcon = icon({ size: 'sm' }, { source: require('./gray_edit_icon.webp') });
