// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const BackIconLight = icon(
  { size: 'sm', width: 20, height: 16 },
  { source: require('./back_icon_light.webp') },
);
