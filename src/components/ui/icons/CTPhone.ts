// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const CTPhone = icon({ size: 'sm_l' }, { source: require('./ct_phone.webp') });
