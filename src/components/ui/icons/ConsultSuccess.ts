// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const ConsultSuccess = icon({}, { source: require('./consult_success.webp') });
