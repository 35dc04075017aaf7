// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const GalleryIc = icon({ source: require('./gallery_ic.webp'), size: 'md' });
