// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const DrivingIcon = icon({ size: 'md' }, { source: require('./driving_icon.webp') });
