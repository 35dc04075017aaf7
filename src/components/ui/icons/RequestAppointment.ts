// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const RequestAppointment = icon({ size: 'sm' }, { source: require('./request_appointment.webp') });
