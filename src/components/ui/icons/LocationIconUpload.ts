// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const LocationIconUpload = icon({ size: 'sm' }, { source: require('./location_icon_upload.webp') });
