// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const SelectedHospitalization = icon({}, { source: require('./selected_hospitalization.webp') });
