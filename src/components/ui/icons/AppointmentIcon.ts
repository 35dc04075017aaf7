// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const AppointmentIcon = icon({ size: 'sm' }, { source: require('./appointment_icon.webp') });
