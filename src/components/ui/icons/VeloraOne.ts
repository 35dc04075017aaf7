// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const VeloraOne = icon({}, { source: require('./velora_one.webp') });
