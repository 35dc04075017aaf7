// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const RxPrescriptionIc = icon({ source: require('./rx_prescription_ic.webp'), size: 'sm' });
