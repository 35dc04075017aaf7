// Written by scripts/icons from its catalogue.
import { cachedIcon } from './cachedIcon';

export const ConsultForPrescriptionIcon = cachedIcon({
  source: require('./consult_for_prescription_icon.webp'),
});
