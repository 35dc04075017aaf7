// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const CopyLinkWhiteIcon = icon({ size: 'sm' }, { source: require('./copy_link_white_icon.webp') });
