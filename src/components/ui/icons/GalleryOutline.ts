// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const GalleryOutline = icon({ size: 'sm' }, { source: require('./gallery_outline.webp') });
