import type { Maybe } from '@/common/maybe';
import { createPatientAttributes } from './builders';
import { nameOf, type Profile } from './people';
import { postCleverTapEvent } from './senders';

const UNTIL_SHOWN = 500;

/** The home of the pharmacy opened; `source` says from where. */
export const firePharmacyHomepageViewedEvent = (source: string) =>
  setTimeout(
    () => postCleverTapEvent('Pharmacy Home page viewed', { 'Nav src': source, source }),
    UNTIL_SHOWN,
  );

/** The home of the lab tests opened. */
export const DiagnosticHomepageViewedEvent = (patient: Maybe<Profile>, source: string) =>
  postCleverTapEvent('Diagnostic Home page viewed', {
    'Nav src': source,
    User: nameOf(patient),
    UHID: patient?.uhid,
    Gender: patient?.gender,
    'Mobile Number': patient?.mobileNumber,
    'Customer Id': patient?.id,
  });

/** One of the ways into the lab tests was taken. */
export const DiagnosticCtaClicked = (patient: Maybe<Profile>, isMember: boolean, cta: string) =>
  postCleverTapEvent('Home page diagnostics CTA clicked', {
    ...createPatientAttributes(patient),
    'Orvana user': isMember ? 'Yes' : 'No',
    CTA: cta,
  });
