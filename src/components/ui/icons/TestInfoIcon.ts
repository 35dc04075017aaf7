// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const TestInfoIcon = icon({ size: 'sm' }, { source: require('./test_info_icon.webp') });
