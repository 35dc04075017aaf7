// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const FromCamera = icon({ size: 'sm' }, { source: require('./from_camera.webp') });
