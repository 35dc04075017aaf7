// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const UnsubscribeDarkIcon = icon({ size: 'sm' }, { source: require('./unsubscribe_dark_icon.webp') });
