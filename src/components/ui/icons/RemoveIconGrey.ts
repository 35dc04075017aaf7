// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const RemoveIconGrey = icon({ size: 'sm' }, { source: require('./remove_icon_grey.webp') });
