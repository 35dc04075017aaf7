// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const BurgerIcon = icon({}, { source: require('./burger_icon.webp') });
