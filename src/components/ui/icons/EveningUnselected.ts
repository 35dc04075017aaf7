// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const EveningUnselected = icon(
  { size: 'sm', iconName: 'eveningUnselectedIcon' },
  { source: require('./evening_unselected.webp') },
);
