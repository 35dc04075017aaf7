// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const CameraOutline = icon({ size: 'sm' }, { source: require('./camera_outline.webp') });
