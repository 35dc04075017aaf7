// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const Doctor = icon({ size: 'sm' }, { source: require('./doctor.webp') });
