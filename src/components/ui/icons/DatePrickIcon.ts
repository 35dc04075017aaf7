// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const DatePrickIcon = icon({}, { source: require('./date_prick_icon.webp') });
