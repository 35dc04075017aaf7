// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const LabTestBrownIcon = icon(
  { style: { width: 30, height: 30, resizeMode: 'contain' } },
  { source: require('./lab_test_brown_icon.webp') },
);
