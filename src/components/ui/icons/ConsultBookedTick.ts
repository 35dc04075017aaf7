// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const ConsultBookedTick = icon({}, { source: require('./consult_booked_tick.webp'), size: 'md' });
