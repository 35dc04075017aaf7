// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const Vaccination = icon({ size: 'sm' }, { source: require('./vaccination.webp') });
