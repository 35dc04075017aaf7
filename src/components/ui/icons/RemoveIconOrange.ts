// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const RemoveIconOrange = icon(
  { size: 'sm', iconName: 'removeIconOrange' },
  { source: require('./remove_icon_orange.webp') },
);
