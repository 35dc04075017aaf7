// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const Velorahub = icon({ size: 'lg' }, { source: require('./velorahub.webp') });
