// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const DownloadReport = icon({ size: 'sm' }, { source: require('./download_report.webp') });
