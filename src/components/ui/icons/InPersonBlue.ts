// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const InPersonBlue = icon(
  { style: { width: 18, height: 22 } },
  { source: require('./in_person_blue.webp') },
);
