// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const ConsultFailure = icon({}, { source: require('./consult_failure.webp') });
