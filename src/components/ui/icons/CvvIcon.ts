// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const CvvIcon = icon({ size: 'sm' }, { source: require('./cvv_icon.webp') });
