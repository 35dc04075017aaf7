// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const VaccineTracker = icon({ size: 'md' }, { source: require('./vaccine_tracker.webp') });
