// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const RightArrowOrange = icon(
  { size: 'sm', iconName: 'rightArrowOrangeIcon' },
  { source: require('./right_arrow_orange.webp') },
);
