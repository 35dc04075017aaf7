// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const SampleTestTubesIcon = icon({ size: 'sm' }, { source: require('./sample_test_tubes_icon.webp') });
