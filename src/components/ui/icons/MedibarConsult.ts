// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const MedibarConsult = icon(
  { size: 'sm', iconName: 'medibarConsultIcon' },
  { source: require('./doctor_icon.webp'), resizeMode: 'contain' },
);
