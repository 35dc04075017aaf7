// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const WhiteCallRiderIcon = icon(
  { size: 'sm', resizeMode: 'contain' },
  { source: require('./white_call_rider_icon.webp') },
);
