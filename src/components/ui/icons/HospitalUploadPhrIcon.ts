// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const HospitalUploadPhrIcon = icon(
  { size: 'sm' },
  { source: require('./hospital_upload_phr_icon.webp') },
);
