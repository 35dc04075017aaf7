// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const TimelinePatientProgress = icon(
  { size: 'sm' },
  { source: require('./timeline_patient_progress.webp') },
);
