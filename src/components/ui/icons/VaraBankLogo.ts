// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const VaraBankLogo = icon({}, { source: require('./vara_bank_logo.webp') });
