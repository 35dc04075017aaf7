// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const SelectedInsurance = icon({}, { source: require('./selected_insurance.webp') });
