// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const DoctorLanguage = icon({}, { source: require('./doctor_language.webp') });
