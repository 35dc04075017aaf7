// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const PhrDiagnosisIcon = icon({ size: 'md' }, { source: require('./phr_diagnosis_icon.webp') });
