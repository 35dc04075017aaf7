// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const TrackerBig = icon(
  { style: { width: 20, height: 20 } },
  { source: require('./tracker_big.webp') },
);
