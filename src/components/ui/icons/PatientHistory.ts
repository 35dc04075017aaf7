// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const PatientHistory = icon({ source: require('./patient_history.webp') });
