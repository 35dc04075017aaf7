// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const VaraBannerPlatinum = icon({}, { source: require('./vara_banner_platinum.webp') });
