import { useAllCurrentPatients } from '@/app/providers/patients';
import { getCleverTapOrvanaMemberValues } from '@/helpers/analytics/membership';
import { CleverTapEventName, type CleverTapEvent } from '@/helpers/analytics/names';
import { postCleverTapEvent } from '@/helpers/analytics/senders';
import { getAge } from '@/helpers/dates';
import { getUserType } from '@/helpers/profiles';
import { uniqueId } from '@/platform/device';
import { pharmacyOrvanaAttributesSelector } from '@/store/orvanaMembership/slice';
import { store } from '@/store/store';

/** What the top bar reports of taps on the logo and on the patient. */
export function useTopBarEvents() {
  const { currentPatient: patient, allCurrentPatients } = useAllCurrentPatients();
  const person = {
    'Patient name': `${patient?.firstName ?? ''} ${patient?.lastName ?? ''}`,
    'Patient UHID': patient?.uhid,
    'Patient age': getAge(patient?.dateOfBirth),
    'Patient gender': patient?.gender,
    'Mobile Number': patient?.mobileNumber,
    'Customer ID': patient?.id,
    User_Type: getUserType(allCurrentPatients),
  };

  async function postAboutProfiles(event: CleverTapEvent, source: string) {
    const added = pharmacyOrvanaAttributesSelector(store.getState())['Orvana Membership Added'];
    postCleverTapEvent(event, {
      ...person,
      Relation: patient?.relation,
      'Nav src': source,
      'Orvana Member': getCleverTapOrvanaMemberValues(added),
      'Device Id': await uniqueId(),
    });
  }

  return {
    cleverTapEventForHomeIconClick: () =>
      postCleverTapEvent(CleverTapEventName.HOME_ICON_CLICKED, {
        ...person,
        'Page name': 'HomePage Header',
        'Orvana Member': store.getState().orvanaMembership.orvanaSubscriptionId ? 'True' : 'False',
      }),
    cleverTapEventForProfileClick: () =>
      void postAboutProfiles(CleverTapEventName.USER_PROFILE_IMAGE_NAME_CLICKED, 'Homepage'),
    cleverTapEventForAddMemberClick: () =>
      void postAboutProfiles(CleverTapEventName.ADD_MEMBER_PROFILE_CLICKED, 'Profile Picture'),
  };
}
