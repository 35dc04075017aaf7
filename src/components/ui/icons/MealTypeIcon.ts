// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const MealTypeIcon = icon({}, { source: require('./meal_type_icon.webp') });
