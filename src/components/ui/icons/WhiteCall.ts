// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const WhiteCall = icon({}, { source: require('./white_call.webp'), resizeMode: 'contain' });
