// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const WhiteCallIcon = icon({}, { source: require('./white_call_icon.webp'), resizeMode: 'contain' });
