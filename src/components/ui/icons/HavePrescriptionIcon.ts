// Written by scripts/icons from its catalogue.
import { cachedIcon } from './cachedIcon';

export const HavePrescriptionIcon = cachedIcon({ source: require('./have_prescription_icon.webp') });
