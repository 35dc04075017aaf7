// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const CameraIc = icon({ source: require('./camera_ic.webp'), size: 'md' });
