// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const ClinicalDocumentPhrIcon = icon(
  { size: 'sm' },
  { source: require('./clinical_document_phr_icon.webp') },
);
