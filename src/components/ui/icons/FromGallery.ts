// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const FromGallery = icon({ size: 'sm' }, { source: require('./from_gallery.webp') });
