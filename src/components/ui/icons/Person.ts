// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const Person = icon(
  { size: 'sm', iconName: 'personIcon' },
  { source: require('./tabBarIcons/person.webp') },
);
