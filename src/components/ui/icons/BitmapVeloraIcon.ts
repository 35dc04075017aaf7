// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const BitmapVeloraIcon = icon(
  { size: 'sm', resizeMode: 'contain' },
  { source: require('./bitmap_velora_icon.webp') },
);
