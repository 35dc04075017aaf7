// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const AppointmentsIcons = icon({ size: 'sm' }, { source: require('./appointments_icons.webp') });
