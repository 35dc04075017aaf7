// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const CTCalender = icon({ size: 'sm_l' }, { source: require('./ct_calender.webp') });
