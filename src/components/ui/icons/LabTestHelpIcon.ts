// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const LabTestHelpIcon = icon({ size: 'sm' }, { source: require('./lab_test_help_icon.webp') });
