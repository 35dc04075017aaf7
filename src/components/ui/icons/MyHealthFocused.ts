// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const MyHealthFocused = icon(
  { size: 'sm', iconName: 'myHealthFocusedIcon' },
  { source: require('./tabBarIcons/my_health_focused.webp') },
);
