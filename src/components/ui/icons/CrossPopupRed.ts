// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const CrossPopupRed = icon(
  { size: 'lg', iconName: 'crossPopupRedIcon' },
  { source: require('./cross_popup_red.webp') },
);
