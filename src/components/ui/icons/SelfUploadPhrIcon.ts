// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const SelfUploadPhrIcon = icon({ size: 'sm' }, { source: require('./self_upload_phr_icon.webp') });
