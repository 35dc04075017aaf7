// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const UploadAvatar = icon({ size: 'sm' }, { source: require('./upload_avatar.webp') });
