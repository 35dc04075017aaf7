// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const FailedIcon = icon({ size: 'sm' }, { source: require('./failed_icon.webp') });
