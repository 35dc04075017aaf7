// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const FreeArrowIcon = icon({ size: 'md' }, { source: require('./free_arrow_icon.webp') });
