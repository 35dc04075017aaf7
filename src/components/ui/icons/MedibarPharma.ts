// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const MedibarPharma = icon(
  { size: 'sm', iconName: 'medibarPharmaIcon' },
  { source: require('./tabBarIcons/medibar_pharma.webp'), resizeMode: 'contain' },
);
