// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const CTGrayChat = icon(
  { style: { width: 18, height: 16 } },
  { source: require('./ct_gray_chat.webp') },
);
