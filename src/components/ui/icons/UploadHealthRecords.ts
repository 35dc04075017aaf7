// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const UploadHealthRecords = icon({ size: 'md' }, { source: require('./upload_health_records.webp') });
