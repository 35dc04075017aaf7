// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const VirusGreen = icon({ size: 'sm' }, { source: require('./virus_green.webp') });
