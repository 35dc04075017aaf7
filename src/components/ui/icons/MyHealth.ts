// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const MyHealth = icon(
  { size: 'sm', iconName: 'myHealthIcon' },
  { source: require('./tabBarIcons/my_health.webp') },
);
