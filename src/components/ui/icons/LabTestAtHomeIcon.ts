// Written by scripts/icons from its catalogue.
import { cachedIcon } from './cachedIcon';

export const LabTestAtHomeIcon = cachedIcon({
  source: require('@/images/referAndEarn/lab_test_at_home_icon/lab_test_at_home_icon.webp'),
});
