// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const Home = icon(
  { size: 'sm', iconName: 'homeIcon' },
  { source: require('./tabBarIcons/home.webp') },
);
