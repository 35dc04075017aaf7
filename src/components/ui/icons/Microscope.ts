// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const Microscope = icon({ source: require('./microscope.webp') });
