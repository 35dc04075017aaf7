import { CleverTapEventName } from '@/helpers/analytics/names';
import { nameOf, type Maybe, type Profile } from '@/helpers/analytics/people';
import { postCleverTapEvent } from '@/helpers/analytics/senders';

const UNTIL_SHOWN = 500;

export const postPharmacyHomepageViewed = (source: string) =>
  setTimeout(
    () => postCleverTapEvent(CleverTapEventName.PHARMACY_HOME_PAGE_VIEWED, { 'Nav src': source, source }),
    UNTIL_SHOWN,
  );

export const postDiagnosticHomepageViewed = (patient: Maybe<Profile>, source: string) =>
  postCleverTapEvent(CleverTapEventName.DIAGNOSTIC_HOMEPAGE_VIEWED, {
    'Nav src': source,
    User: nameOf(patient),
    UHID: patient?.uhid,
    Gender: patient?.gender,
    'Mobile Number': patient?.mobileNumber,
    'Customer Id': patient?.id,
  });
