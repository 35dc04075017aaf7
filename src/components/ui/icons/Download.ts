// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const Download = icon({ size: 'sm' }, { source: require('./download.webp') });
