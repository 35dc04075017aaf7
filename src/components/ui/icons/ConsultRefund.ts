// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const ConsultRefund = icon({}, { source: require('./consult_refund.webp') });
