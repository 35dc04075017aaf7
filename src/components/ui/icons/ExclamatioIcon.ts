// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const ExclamatioIcon = icon({ size: 'sm' }, { source: require('./exclamatio_icon.webp') });
