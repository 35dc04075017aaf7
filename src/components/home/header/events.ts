/*
 * Prepares the analytics events for taps in the home header. The patient's attributes are worked
 * out on each render and spread into the events, so a handler reports the patient of the render
 * that created it. The two profile events share one sender, while the logo event goes out directly
 * with its own set of attributes.
 */
import { aboutPatient } from '@/helpers/analytics/aboutPatient';
import { useAllCurrentPatients } from '@/providers/patients';
import type { CleverTapEvent } from '@/helpers/analytics/names';
import { postCleverTapEvent } from '@/helpers/analytics/senders';
import { getAge } from '@/helpers/dates';
import { uniqueId } from '@/platform/device';
import { memberAdded, memberTrueFalse } from '@/components/shared/homePages/eventAttributes';

/** What the top bar reports of taps on the logo and on the patient. */
export function useTopBarEvents() {
  const { currentPatient, allCurrentPatients } = useAllCurrentPatients();
  // Relation is split off because the logo event goes without it; the profile events add it back.
  const { Relation, ...person } = aboutPatient(
    currentPatient,
    allCurrentPatients,
    getAge(currentPatient?.dateOfBirth),
  );

  // The device id has to be awaited, so these events leave slightly after the tap.
  const postAboutProfiles = async (event: CleverTapEvent, source: string) =>
    postCleverTapEvent(event, {
      ...person,
      Relation,
      'Nav src': source,
      'Orvana Member': memberAdded(),
      'Device Id': await uniqueId(),
    });

  return {
    cleverTapEventForHomeIconClick: () =>
      postCleverTapEvent('Homepage logo Clicked', {
        ...person,
        'Page name': 'HomePage Header',
        'Orvana Member': memberTrueFalse(),
      }),
    cleverTapEventForProfileClick: () =>
      void postAboutProfiles('User Profile Image name Clicked', 'Homepage'),
    cleverTapEventForAddMemberClick: () =>
      void postAboutProfiles('Add Members Profile Clicked', 'Profile Picture'),
  };
}
