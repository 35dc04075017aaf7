// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const Failure = icon({ size: 'md' }, { source: require('./failure.webp') });
