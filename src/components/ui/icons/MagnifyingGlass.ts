// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const MagnifyingGlass = icon({ source: require('./magnifying_glass.webp'), size: 'md' });
