// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const RxPrescriptionLaterIc = icon({ source: require('./rx_prescription_later_ic.webp'), size: 'sm' });
