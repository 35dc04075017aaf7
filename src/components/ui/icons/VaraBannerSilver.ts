// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const VaraBannerSilver = icon({}, { source: require('./vara_banner_silver.webp') });
