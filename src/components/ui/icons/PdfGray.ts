// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const PdfGray = icon({}, { source: require('./pdf_gray.webp') });
