// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const ConsultPending = icon({}, { source: require('./consult_pending.webp') });
