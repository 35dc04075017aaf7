// Written by scripts/icons from its catalogue.
import { cachedIcon } from './cachedIcon';

export const ConsultDoctorIcon = cachedIcon({
  source: require('@/images/referAndEarn/consult_doctor_icon/consult_doctor_icon.webp'),
});
