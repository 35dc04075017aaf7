// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const SympTrackerIcon = icon({ size: 'md' }, { source: require('./symp_tracker_icon.webp') });
