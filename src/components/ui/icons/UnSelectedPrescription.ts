// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const UnSelectedPrescription = icon({}, { source: require('./un_selected_prescription.webp') });
