// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const OffSticker = icon({ size: 'sm' }, { source: require('./off_sticker.webp') });
