// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const WorkLocationIcon = icon({ size: 'sm' }, { source: require('./work_location_icon.webp') });
