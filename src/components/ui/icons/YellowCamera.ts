// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const YellowCamera = icon({ source: require('./yellow_camera.webp'), size: 'md' });
