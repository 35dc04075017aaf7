// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const PHRFollowUpDarkIcon = icon(
  { size: 'md' },
  { source: require('./phr_follow_up_dark_icon.webp') },
);
