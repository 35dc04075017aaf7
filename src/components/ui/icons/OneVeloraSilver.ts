// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const OneVeloraSilver = icon({ size: 'sm' }, { source: require('./one_velora_silver.webp') });
