// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const Symptomtracker = icon({ size: 'md' }, { source: require('./symptomtracker.webp') });
