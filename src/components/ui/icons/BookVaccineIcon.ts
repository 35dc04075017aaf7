// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const BookVaccineIcon = icon(
  { style: { width: 56, height: 56, resizeMode: 'contain' } },
  { source: require('./book_vaccine_icon.webp') },
);
