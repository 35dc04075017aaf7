// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const ArrowDisabled = icon(
  { size: 'lg', iconName: 'disabledArrowIcon' },
  { source: require('./arrow_disabled.webp') },
);
