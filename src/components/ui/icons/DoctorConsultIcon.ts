// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const DoctorConsultIcon = icon({ size: 'sm' }, { source: require('./doctor_consult_icon.webp') });
