// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const OrvanaMembershipBanner = icon({}, { source: require('./orvana_membership_banner.webp') });
