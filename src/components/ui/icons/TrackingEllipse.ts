// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const TrackingEllipse = icon(
  { size: 'sm', resizeMode: 'contain' },
  { source: require('./tracking_ellipse.webp') },
);
