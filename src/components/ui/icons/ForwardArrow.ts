// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const ForwardArrow = icon(
  { size: 'sm', resizeMode: 'contain' },
  { source: require('./forward_arrow.webp') },
);
