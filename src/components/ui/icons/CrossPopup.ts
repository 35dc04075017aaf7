// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const CrossPopup = icon(
  { style: { width: 28, height: 28 }, iconName: 'crossPopupIcon' },
  { source: require('./cross_popup.webp') },
);
