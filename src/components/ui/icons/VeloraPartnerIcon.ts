// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const VeloraPartnerIcon = icon({}, { source: require('./velora_partner_icon.webp') });
