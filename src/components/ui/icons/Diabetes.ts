// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const Diabetes = icon({ size: 'md' }, { source: require('./diabetes.webp') });
