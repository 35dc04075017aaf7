// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const MealDetailsIcon = icon({}, { source: require('./meal_details_icon.webp') });
