// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const DoctorLocation = icon({}, { source: require('./doctor_location.webp') });
