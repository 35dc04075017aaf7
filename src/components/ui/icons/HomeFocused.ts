// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const HomeFocused = icon(
  { size: 'sm', iconName: 'homeFocusedIcon' },
  { source: require('./tabBarIcons/home_focused.webp') },
);
