// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const ConsultationYellow = icon({ size: 'sm' }, { source: require('./consultation_yellow.webp') });
