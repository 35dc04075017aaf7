// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const PrimaryIcon = icon({ size: 'sm' }, { source: require('./primary_icon.webp') });
