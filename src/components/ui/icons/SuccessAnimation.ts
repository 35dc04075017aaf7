// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const SuccessAnimation = icon(
  { size: 'lg', iconName: 'successAnimIcon' },
  { source: require('./success_animation.gif') },
);
