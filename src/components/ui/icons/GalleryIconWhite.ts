// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const GalleryIconWhite = icon({ size: 'sm' }, { source: require('./gallery_icon_white.webp') });
