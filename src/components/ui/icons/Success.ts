// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const Success = icon({ size: 'md' }, { source: require('./success.webp') });
