// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const CheckIcon = icon(
  { style: { width: 18, height: 18 }, iconName: 'checkIcon' },
  { source: require('./check_icon.webp') },
);
