// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const MedicalHistoryIcon = icon({ size: 'sm' }, { source: require('./medical_history_icon.webp') });
