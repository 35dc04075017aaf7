// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const SelectedBills = icon({}, { source: require('./selected_bills.webp') });
