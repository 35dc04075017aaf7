// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const PersonFocused = icon(
  { size: 'sm', iconName: 'personFocusedIcon' },
  { source: require('./person_focused.webp') },
);
