import { createPatientAttributes } from './builders';
import { CleverTapEventName } from './names';
import { nameOf, type Maybe, type Profile } from './people';
import { postCleverTapEvent } from './senders';

const UNTIL_SHOWN = 500;

/** The home of the pharmacy opened; `source` says from where. */
export const firePharmacyHomepageViewedEvent = (source: string) =>
  setTimeout(
    () => postCleverTapEvent(CleverTapEventName.PHARMACY_HOME_PAGE_VIEWED, { 'Nav src': source, source }),
    UNTIL_SHOWN,
  );

/** The home of the lab tests opened. */
export const DiagnosticHomepageViewedEvent = (patient: Maybe<Profile>, source: string) =>
  postCleverTapEvent(CleverTapEventName.DIAGNOSTIC_HOMEPAGE_VIEWED, {
    'Nav src': source,
    User: nameOf(patient),
    UHID: patient?.uhid,
    Gender: patient?.gender,
    'Mobile Number': patient?.mobileNumber,
    'Customer Id': patient?.id,
  });

/** One of the ways into the lab tests was taken. */
export const DiagnosticCtaClicked = (patient: Maybe<Profile>, isMember: boolean, cta: string) =>
  postCleverTapEvent(CleverTapEventName.DIAGNOSTIC_CTA_CLICKED, {
    ...createPatientAttributes(patient),
    'Orvana user': isMember ? 'Yes' : 'No',
    CTA: cta,
  });
