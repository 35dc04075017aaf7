// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const VelorahubIcon = icon({ size: 'sm' }, { source: require('./velorahub.webp') });
