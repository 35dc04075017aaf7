// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const CameraIcon = icon({ size: 'sm' }, { source: require('./camera_icon.webp') });
