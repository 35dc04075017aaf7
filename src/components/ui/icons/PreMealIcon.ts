// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const PreMealIcon = icon({}, { source: require('./pre_meal_icon.webp') });
