// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const NoVaccineBooking = icon(
  { style: { width: 155, height: 155 } },
  { source: require('./no_vaccine_booking.webp') },
);
