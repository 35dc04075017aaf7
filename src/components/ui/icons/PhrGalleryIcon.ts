// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const PhrGalleryIcon = icon({ size: 'md' }, { source: require('./phr_gallery_icon.webp') });
