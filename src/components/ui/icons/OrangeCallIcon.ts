// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const OrangeCallIcon = icon({ size: 'md' }, { source: require('./orange_call_icon.webp') });
