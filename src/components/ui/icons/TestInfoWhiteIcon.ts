// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const TestInfoWhiteIcon = icon(
  { size: 'sm', iconName: 'testInfoIcon' },
  { source: require('./test_info_white_icon.webp') },
);
