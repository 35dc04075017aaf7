// Written by scripts/icons from its catalogue.
import { cachedIcon } from './cachedIcon';

export const FaqDownArrow = cachedIcon({
  source: require('@/images/referAndEarn/faq_down_arrow/faq_down_arrow.webp'),
});
