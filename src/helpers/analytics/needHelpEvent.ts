/*
 * Reports to CleverTap what a user does on the help screens, under an event name that the caller
 * chooses. The device id has to be looked up first, so the event is posted later than the call and
 * the caller gets nothing to wait for.
 */
import type { Maybe } from '@/common/maybe';
import { getAge } from '@/helpers/dates';
import { getUserType } from '@/helpers/profiles';
import { uniqueId } from '@/platform/device';
import { osName } from '@/platform/os';
import { setOrvanaMembershipType } from './membership';
import type { CleverTapEvent } from './names';
import type { Profile } from './people';
import { postCleverTapEvent } from './senders';

type Validity = Maybe<{ startDate?: unknown; endDate?: unknown }>;

/** What a user does on the screens that help; `source` names the screen. */
export function needHelpCleverTapEvent(
  eventName: CleverTapEvent,
  allPatients: Parameters<typeof getUserType>[0],
  patient: Maybe<Profile>,
  validity: Validity,
  isMember: boolean,
  source: string,
  extraAttributes?: Record<string, unknown>,
) {
  const { startDate, endDate } = validity ?? {};
  // Builds the attributes once the device id is settled. The extra attributes are spread last, so
  // they win over the keys above: a Source of "C1" there replaces the source argument.
  const send = (deviceId: string) =>
    postCleverTapEvent(eventName, {
      'Patient name': `${patient?.firstName ?? ''} ${patient?.lastName ?? ''}`,
      'Patient UHID': patient?.uhid,
      Relation: patient?.relation,
      'Patient age': getAge(patient?.dateOfBirth),
      'Patient gender': patient?.gender,
      'Mobile Number': patient?.mobileNumber,
      'Customer ID': patient?.id,
      User_Type: getUserType(allPatients),
      Source: source,
      'Orvana Member': isMember ? 'Yes' : 'No',
      'Orvana Plan': setOrvanaMembershipType(String(startDate), String(endDate)),
      'Orvana Start Date': startDate,
      'Orvana End Date': endDate,
      'Device Id': deviceId,
      Platform: osName,
      ...extraAttributes,
    });
  // A failed lookup still sends the event, with an empty device id. Both handlers sit in one then,
  // so an error thrown by the first send does not lead to a second one, as a chained catch would.
  void uniqueId().then(send, () => send(''));
}
