// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const VaccineBookingFailed = icon({}, { source: require('./vaccine_booking_failed.webp') });
