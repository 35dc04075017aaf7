import dayjs from 'dayjs';
import type { Maybe } from '@/common/maybe';
import type { Profile } from '@/helpers/analytics/people';
import { postCleverTapEvent } from '@/helpers/analytics/senders';

/** The way from the pharmacy's pages to an order by prescription. */
export const uploadPrescriptionClickedEvent = (userType: string, patient: Maybe<Profile>) =>
  postCleverTapEvent('Pharmacy homepage Upload Prescription Clicked', {
    'Nav src': 'Home',
    'User type': userType,
    patient_name: patient?.firstName,
    patient_uhid: patient?.uhid,
    relation: patient?.relation,
    gender: patient?.gender,
    mobile_number: patient?.mobileNumber,
    age: patient?.dateOfBirth ? dayjs().year() - dayjs(patient.dateOfBirth).year() : 0,
    customerId: patient?.id,
  });
