// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const InPersonHeader = icon(
  { style: { width: 49, height: 56 } },
  { source: require('./in_person_header.webp') },
);
