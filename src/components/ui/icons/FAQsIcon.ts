// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const FAQsIcon = icon({ size: 'sm' }, { source: require('./fa_qs_icon.webp') });
