// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const ViewIcon = icon({ size: 'sm', iconName: 'viewIcon' }, { source: require('./view_icon.webp') });
