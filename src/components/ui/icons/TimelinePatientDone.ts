// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const TimelinePatientDone = icon({ size: 'sm' }, { source: require('./timeline_patient_done.webp') });
