// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const TestsIcon = icon(
  { size: 'sm', iconName: 'testsIcon' },
  { source: require('./tabBarIcons/tests_icon.webp') },
);
