// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const WhiteDownloadIcon = icon({ size: 'sm' }, { source: require('./white_download_icon.webp') });
