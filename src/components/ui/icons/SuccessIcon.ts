// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const SuccessIcon = icon({ size: 'sm' }, { source: require('./success_icon.webp') });
