// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const PhrCameraIcon = icon({ size: 'md' }, { source: require('./phr_camera_icon.webp') });
