// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const HealthyLife = icon(
  { style: { width: 24, height: 24 } },
  { source: require('./healthy_life.webp'), resizeMode: 'contain' },
);
