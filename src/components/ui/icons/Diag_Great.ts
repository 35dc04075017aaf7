// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const Diag_Great = icon(
  { style: { width: 52, height: 52 } },
  { source: require('./diag_great.webp') },
);
