// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const DriveWayIcon = icon({}, { source: require('./drive_way_icon.webp') });
