// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const BillGreen = icon({}, { source: require('./bill_green.webp') });
