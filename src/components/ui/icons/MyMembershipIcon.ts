// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const MyMembershipIcon = icon({}, { source: require('./orvana_logo.webp') });
