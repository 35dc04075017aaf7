// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const PostMealIcon = icon({}, { source: require('./post_meal_icon.webp') });
