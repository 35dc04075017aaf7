// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const DownloadOrange = icon({ size: 'sm' }, { source: require('./download_orange.webp') });
