// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const CTLightGrayChat = icon(
  { style: { width: 18, height: 16 } },
  { source: require('./ct_light_gray_chat.webp') },
);
