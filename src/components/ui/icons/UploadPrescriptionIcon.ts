// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const UploadPrescriptionIcon = icon(
  { size: 'sm' },
  { source: require('./upload_prescription_icon.webp') },
);
