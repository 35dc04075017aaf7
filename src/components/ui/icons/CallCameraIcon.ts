// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const CallCameraIcon = icon({}, { source: require('./call_camera_icon.webp'), resizeMode: 'contain' });
