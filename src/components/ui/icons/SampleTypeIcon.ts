// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const SampleTypeIcon = icon({ size: 'sm' }, { source: require('./sample_type_icon.webp') });
