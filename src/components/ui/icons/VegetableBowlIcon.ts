// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const VegetableBowlIcon = icon({}, { source: require('./vegetable_bowl_icon.webp') });
