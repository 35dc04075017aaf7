/*
 * Builds and sends the analytics events for taps on banners. The banner hook passes in the patient
 * and, where needed, the partner plan, family or banner, while details of the Orvana membership
 * are read from the Redux store at the moment of the tap. A missing patient doesn't stop an event:
 * the fields taken directly from the patient go out undefined.
 */
import { setOrvanaMembershipType } from '@/helpers/analytics/membership';
import { CleverTapEventName as EventName, type CleverTapEvent } from '@/helpers/analytics/names';
import { nameOf } from '@/helpers/analytics/people';
import { postCleverTapEvent } from '@/helpers/analytics/senders';
import { getAge } from '@/helpers/dates';
import { getUserType } from '@/helpers/profiles';
import type { Patient } from '@/providers/appCommonValues';
import { holdsMembership } from '@/store/orvanaMembership/slice';
import { store } from '@/store/store';
import { levelOf } from '@/helpers/membership/heldPlans';
import type { Banner } from './types';

/**
 * A function, so that an event reads the current state instead of the one at import.
 */
const membership = () => store.getState().orvanaMembership;

type Partner = { name?: unknown; isActive?: unknown } | null;

/**
 * A missing partner gives levelOf an empty name and counts as Inactive.
 */
export const postPartnerBannerClicked = (patient: Patient | undefined, partner: Partner) =>
  postCleverTapEvent(EventName.VARA_HOMEPAGE_CAROUSEL_CLICKED, {
    'Patient UHID': patient?.uhid,
    'Customer ID': patient?.id,
    'Patient Name': patient?.firstName,
    'Mobile Number': patient?.mobileNumber,
    'Date of Birth': patient?.dateOfBirth,
    Email: patient?.emailAddress,
    VARAMembershipLevel: levelOf(String(partner?.name ?? '')),
    'Partner ID': patient?.partnerId,
    VARAMembershipState: partner?.isActive ? 'Active' : 'Inactive',
  });

/**
 * Membership goes out as True or False here but as Yes or No in postMemberBannerClicked, so
 * sharing one form would change the data sent. A banner without words sends NA.
 */
export const postUpgradeBannerClicked = (
  patient: Patient | undefined,
  family: readonly Patient[],
  { banner_template_info: words }: Banner,
) =>
  postCleverTapEvent(EventName.HOMEPAGE_ORVANA_BANNER_CLICKED, {
    User_Type: getUserType(family),
    'Patient Name': patient?.firstName,
    'Patient UHID': patient?.uhid,
    'Patient age': getAge(patient?.dateOfBirth),
    'Orvana Member': holdsMembership(store.getState()) ? 'True' : 'False',
    'Banner content': words ? JSON.stringify(words) : 'NA',
    'Customer ID': patient?.id,
    'Mobile number': patient?.mobileNumber,
    'Nav src': 'HomePage',
    'Page name': 'HomePage',
    'Patient gender': patient?.gender,
  });

/** A member tapped what belongs to the membership. */
export function postMemberBannerClicked(event: CleverTapEvent, patient: Patient | undefined, action: string) {
  const { orvanaPlanValidity } = membership();
  // Without a known validity both dates are undefined, where destructuring null would throw.
  const { startDate, endDate } = orvanaPlanValidity ?? {};
  postCleverTapEvent(event, {
    'Patient UHID': patient?.uhid,
    'Mobile Number': patient?.mobileNumber,
    'Customer ID': patient?.id,
    'Orvana Member': holdsMembership(store.getState()) ? 'Yes' : 'No',
    'Membership Type': setOrvanaMembershipType(String(startDate), String(endDate)),
    'Orvana Membership Start Date': startDate,
    'Orvana Membership End Date': endDate,
    from: action,
  });
}

/**
 * openSpecialities sends this when the banner names no speciality; a named one opens the doctor
 * list without it.
 */
export const postConsultBannerClicked = (patient: Patient | undefined) =>
  postCleverTapEvent(EventName.CONSULT_HOMEPAGE_VIEWED, {
    'Nav src': 'Consult banner',
    User: nameOf(patient),
    UHID: patient?.uhid,
    Gender: patient?.gender,
    'Mobile Number': patient?.mobileNumber,
    'Customer Id': patient?.id,
  });
