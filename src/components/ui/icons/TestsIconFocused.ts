// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const TestsIconFocused = icon(
  { size: 'sm', iconName: 'testsIconFocused' },
  { source: require('./tabBarIcons/tests_icon_focused.webp') },
);
