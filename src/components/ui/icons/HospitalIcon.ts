// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const HospitalIcon = icon({}, { source: require('@/images/velora/hospital_icon.webp') });
