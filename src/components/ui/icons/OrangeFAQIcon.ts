// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const OrangeFAQIcon = icon({ size: 'sm' }, { source: require('./orange_faq_icon.webp') });
