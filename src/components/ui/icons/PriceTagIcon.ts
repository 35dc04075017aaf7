// Written by scripts/icons from its catalogue.
import { cachedIcon } from './cachedIcon';

export const PriceTagIcon = cachedIcon({ source: require('@/images/signUp/price_tag_icon.webp') });
