// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const AlertTriangle = icon({ size: 'sm' }, { source: require('./alert_triangle.webp') });
