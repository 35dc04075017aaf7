// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const UKASIcon = icon({ size: 'sm' }, { source: require('./ukas_icon.webp') });
