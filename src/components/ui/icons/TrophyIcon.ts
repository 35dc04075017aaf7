// Written by scripts/icons from its catalogue.
import { cachedIcon } from './cachedIcon';

export const TrophyIcon = cachedIcon({
  source: require('@/images/referAndEarn/trophy_icon/trophy_icon.webp'),
});
