// Written by scripts/icons from its catalogue.
import { cachedIcon } from './cachedIcon';

export const CameraEnhanceIcon = cachedIcon({ source: require('./camera_enhance_icon.webp') });
