// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const OneVelora = icon({}, { source: require('./one_velora.webp') });
