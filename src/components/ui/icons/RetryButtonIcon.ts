// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const RetryButtonIcon = icon(
  {},
  { source: require('./retry_button_icon.webp'), resizeMode: 'contain' },
);
