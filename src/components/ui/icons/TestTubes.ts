// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const TestTubes = icon({ size: 'sm' }, { source: require('./test_tubes.webp') });
