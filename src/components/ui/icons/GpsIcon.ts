// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const GpsIcon = icon({ style: { width: 15, height: 15 } }, { source: require('./gps_icon.webp') });
