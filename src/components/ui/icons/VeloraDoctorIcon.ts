// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const VeloraDoctorIcon = icon({}, { source: require('./velora_doctor_icon.webp') });
