// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const VaraBannerGold = icon({}, { source: require('./vara_banner_gold.webp') });
