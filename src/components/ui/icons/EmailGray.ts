// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const EmailGray = icon({}, { source: require('./email_gray.webp') });
