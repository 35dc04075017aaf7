// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const PDFDOCIcon = icon({ size: 'sm' }, { source: require('./pdfdoc_icon.webp') });
