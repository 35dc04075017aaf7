// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const OrvanaBannerExpired = icon({ size: 'lg' }, { source: require('./orvana_banner_expired.webp') });
