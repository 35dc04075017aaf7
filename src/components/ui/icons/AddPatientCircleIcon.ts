// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const AddPatientCircleIcon = icon(
  { size: 'sm' },
  { source: require('./add_patient_circle_icon.webp') },
);
