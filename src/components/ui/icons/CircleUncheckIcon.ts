// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const CircleUncheckIcon = icon(
  { style: { width: 18, height: 18 } },
  { source: require('./circle_uncheck_icon.webp') },
);
