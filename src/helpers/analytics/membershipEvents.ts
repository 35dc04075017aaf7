/*
 * Reports to CleverTap what a user does with the membership. One attribute map is built from the
 * patient, the validity dates and the membership state, and the action then decides which event
 * name carries it. Two of the actions add a key of their own to the map.
 */
import type { Maybe } from '@/common/maybe';
import { Vara_values } from '@/config/strings/bankMembership';
import { osName } from '@/platform/os';
import { setOrvanaMembershipType } from './membership';
import { CleverTapEventName as EventName } from './names';
import { roundedAge, type Profile } from './people';
import { postCleverTapEvent } from './senders';

type Validity = Maybe<{ startDate?: unknown; endDate?: unknown }>;
/**
 * An action can also arrive as an object, in which case its cta_action is compared in place of a
 * plain string.
 */
type Benefit = { cta_action?: unknown };

const { MEMBERSHIP_DETAIL_ORVANA } = Vara_values;

/** What a user does with the membership; `membershipState` says how it stands, like "Expired". */
export function postOrvanaWEGEvent(
  patient: Maybe<Profile>,
  membershipState: string,
  action: string | Benefit,
  validity: Validity,
  isMember: boolean,
  source?: string,
  type?: string,
) {
  const { startDate, endDate } = validity ?? {};
  // An unknown birth date is sent as age 0, because roundedAge alone would count from 1970. An
  // empty source becomes "Homepage" as well as a missing one, since the fallback uses || and not
  // ??.
  const attributes = {
    'Patient Name': `${patient?.firstName ?? ''} ${patient?.lastName ?? ''}`,
    'Patient UHID': patient?.uhid,
    Relation: patient?.relation,
    'Patient Age': patient?.dateOfBirth ? roundedAge(patient) : 0,
    'Patient Gender': patient?.gender,
    'Mobile Number': patient?.mobileNumber,
    'Customer ID': patient?.id,
    'Orvana Member': isMember ? 'Yes' : 'No',
    'Orvana Plan': setOrvanaMembershipType(String(startDate), String(endDate)),
    'Orvana Start Date': startDate,
    'Orvana End Date': endDate,
    Source: source || 'Homepage',
    Platform: osName,
    'Membership State': membershipState,
  };
  if (action === 'renew') return postCleverTapEvent(EventName.ORVANA_RENEW_NOW_CLICKED, attributes);
  if (action === 'renewed')
    return postCleverTapEvent(EventName.ORVANA_MEMBERSHIP_RENEWED, { ...attributes, Type: type });
  if (action === 'viewed')
    return postCleverTapEvent(EventName.ORVANA_MEMBERSHIP_DETAILS_VIEWED, {
      ...attributes,
      'Platform Device': osName,
    });
  // Whatever was not matched above lands here. The details action, as a string or inside an
  // object, counts as viewing the benefits; any other value, like "PHR", is a click on a benefit.
  const wanted = typeof action === 'string' ? action : action.cta_action;
  postCleverTapEvent(
    wanted === MEMBERSHIP_DETAIL_ORVANA
      ? EventName.ORVANA_VIEW_BENEFITS_CLICKED
      : EventName.ORVANA_BENIFIT_CLICKED,
    attributes,
  );
}
