// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const DownloadNew = icon(
  { size: 'sm', iconName: 'downloadNewIcon' },
  { source: require('./download_new.webp') },
);
