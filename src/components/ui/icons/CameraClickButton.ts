// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const CameraClickButton = icon({ size: 'sm' }, { source: require('./camera_click_button.webp') });
