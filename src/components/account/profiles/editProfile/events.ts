/*
 * Builds and sends the analytics events of the member form. The two click events share one set of
 * attributes, whereas the vaccination and order events each put together their own from the
 * patient, or from the form and the route's parameters.
 */
import { aboutPatient } from '@/helpers/analytics/aboutPatient';
import { getAge } from '@/helpers/dates';
import type { Patient } from '@/providers/appCommonValues';
import { DiagnosticEditPatientDetails } from '@/helpers/analytics/labTests/orders';
import { getCleverTapOrvanaMemberValues } from '@/helpers/analytics/membership';
import { nameOf } from '@/helpers/analytics/people';
import { postCleverTapEvent } from '@/helpers/analytics/senders';
import { uniqueId } from '@/platform/device';
import { osName } from '@/platform/os';
import type { MemberForm } from './model';
import type { EditProfileParams } from '@/components/shared/people/editProfileParams';

/** These events tell of the selected patient, not of the profile on the screen. */
type Member = { patient?: Patient; family: Patient[]; membershipAdded: unknown };

/**
 * Keys written after the spread win over equal ones from `aboutPatient`.
 */
const memberAttributes = async ({ patient, family, membershipAdded }: Member) => ({
  ...aboutPatient(patient, family),
  'Orvana Member': getCleverTapOrvanaMemberValues(membershipAdded),
  'Device Id': await uniqueId(),
  'Nav src': 'Profile Picture',
});

/**
 * The event goes out only once the device id has arrived. A caller that sends another event
 * without awaiting this one may see them in the wrong order.
 */
export const saveClicked = async (member: Member) =>
  postCleverTapEvent('Save Member Profile Clicked', await memberAttributes(member));

export const confirmClicked = async (member: Member) =>
  postCleverTapEvent('Confirm Member Profile Clicked', await memberAttributes(member));

/**
 * Without a patient the id is sent as an empty string and the other details as undefined.
 */
export const vaccinationDetailsSaved = (patient?: Patient) =>
  postCleverTapEvent('Member Details Saved', {
    'Patient ID': patient?.id ?? '',
    'Patient First Name': patient?.firstName?.trim(),
    'Patient Last Name': patient?.lastName?.trim(),
    'Patient UHID': patient?.uhid,
    'Patient Number': patient?.mobileNumber,
    'Patient Gender': patient?.gender,
    // The service knows both names with their blank.
    'Patient Age ': getAge(patient?.dateOfBirth),
    'Source ': osName,
  });

/**
 * Each side is a JSON text of name and gender: 'Maya', 'Rao' and 'OTHER' give ["Maya
 * Rao","OTHER"]. An unset gender becomes null, and with no earlier profile the old side is an
 * empty string.
 */
export function orderPatientEdited(form: MemberForm, params: EditProfileParams) {
  const { profileData: old, displayId, source, type } = params;
  DiagnosticEditPatientDetails({
    displayId,
    oldPatient: old ? JSON.stringify([nameOf(old), old.gender]) : '',
    newPatient: JSON.stringify([`${form.firstName} ${form.lastName}`, form.gender]),
    source,
    type,
  });
}
