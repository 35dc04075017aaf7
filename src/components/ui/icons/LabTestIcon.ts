// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const LabTestIcon = icon({ size: 'md' }, { source: require('./lab_test_icon.webp') });
