// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const AcceptGreen = icon({ size: 'sm' }, { source: require('./accept_green.webp') });
