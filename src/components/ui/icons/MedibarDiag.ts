// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const MedibarDiag = icon(
  { size: 'sm', iconName: 'medibarDiagIcon' },
  { source: require('./tabBarIcons/medibar_diag.webp'), resizeMode: 'contain' },
);
