// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const OrangeCall = icon({ size: 'sm' }, { source: require('./orange_call.webp') });
