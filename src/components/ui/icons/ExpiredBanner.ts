// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const ExpiredBanner = icon({ size: 'md' }, { source: require('./expired_banner.webp') });
