// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const GalleryIcon = icon({ size: 'sm' }, { source: require('./gallery_icon.webp') });
