// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const Diag_Good_Selected = icon(
  { style: { width: 52, height: 52 } },
  { source: require('./diag_good_selected.webp') },
);
