// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const RxPrescriptionCallIc = icon({ source: require('./rx_prescription_call_ic.webp'), size: 'sm' });
