// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const DoctorImage = icon({ iconName: 'doctorImageIcon' }, { source: require('./doctor_image.webp') });
