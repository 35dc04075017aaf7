/*
 * Gives a function that reopens a past search. A doctor's search navigates to that doctor, a
 * speciality's opens the listing, either at once or by way of the place picker, and other types do
 * nothing. `openSpeciality` is the one way into the listing, so the events that belong to it are
 * sent on both paths.
 */
import { useNavigation } from '@react-navigation/native';
import type { Navigation } from '@/common/navigation';
import { AppRoutes } from '@/common/routes';
import { useReader, type Reader } from '@/components/shared/booking/useReader';
import { doctor_search_listing as words } from '@/config/strings/consultations';
import { CleverTapEventName } from '@/helpers/analytics/names';
import { nameOf } from '@/helpers/analytics/people';
import { attempt, postCleverTapEvent } from '@/helpers/analytics/senders';
import { getUserType } from '@/helpers/profiles';
import { CommonLogEvent } from '@/platform/logging';
import { useAppCommonData } from '@/providers/AppCommonData';
import { usePlacePicker } from '../../doctors/place/usePlaceFirst';
import { postEventClickSelectLocation, postPastSearchEvent } from '../../doctors/search/events';
import type { PastSearch } from '../../doctors/search/model';
import { useListing } from '../../doctors/search/useListing';
import { postSoughtSpeciality } from './events';

export type PastSearchOptions = {
  isOnlineConsultMode: boolean;
  consultTypeCta?: string;
  /** The chosen place counts for more than the next free time. */
  locationFlagOnlineConsultation: boolean;
};

/**
 * The attributes are built inside the callback, so an error thrown while building them arises
 * within `attempt` and not directly in the tap handler. A missing id or mobile number is sent as
 * an empty text.
 */
const postPastSearchClicked = ({ patient, family }: Reader, { typeId, searchType }: PastSearch) =>
  attempt(
    () =>
      postCleverTapEvent(CleverTapEventName.CONSULT_PAST_SEARCHES_CLICKED, {
        'Patient name': nameOf(patient),
        'Patient UHID': patient?.uhid,
        ID: typeId ?? '',
        'Patient gender': patient?.gender,
        User_Type: getUserType(family),
        'Mobile number': patient?.mobileNumber ?? '',
        Type: searchType,
        'Screen Name': 'Consult Home Screen',
      }),
    'PastHistory_firePastConsultSearchClickEvent',
  );

/** Leads back to what the patient has looked for: a doctor, or the doctors of a speciality. */
export function usePastSearch(options: PastSearchOptions) {
  const { isOnlineConsultMode: isOnline, consultTypeCta, locationFlagOnlineConsultation: isPlaced } = options;
  const navigation = useNavigation<Navigation>();
  const { locationDetails } = useAppCommonData();
  const reader = useReader();
  const listing = useListing(isOnline);
  const pickPlace = usePlacePicker(isOnline);

  function openSpeciality(search: PastSearch, sortBy: string) {
    const { typeId: id, name } = search;
    // Needed here although the direct path has checked both values: the place picker's callback
    // calls this function without a check. Without an id or a name neither the listing opens nor
    // an event is sent.
    if (!id || !name) return;
    postPastSearchEvent(reader, search, false);
    listing.openFor({ id, name }, 'true', { sortBy, consultTypeCta });
    postSoughtSpeciality(reader, name, id);
  }

  return function open(search: PastSearch) {
    const { searchType, typeId, name } = search;
    if (searchType === 'DOCTOR') {
      void CommonLogEvent(AppRoutes.ConsultHomeScreen, 'Doctor Search Move clicked');
      navigation.navigate(AppRoutes.DoctorDetails, {
        doctorId: typeId ?? undefined,
        callSaveSearch: 'true',
        fromPastSearch: true,
      });
      postPastSearchClicked(reader, search);
    } else if (searchType === 'SPECIALTY') {
      void CommonLogEvent(AppRoutes.ConsultHomeScreen, 'Doctor Search Move  SPECIALTY clicked');
      // An online consultation can go on without a known location, a visit cannot. Online with
      // `isPlaced` false sorts by `words.avaliablity`; online with `isPlaced` true sorts by
      // `words.location`, and so does a visit with a known location. A visit without one goes to
      // the picker first.
      if ((locationDetails || isOnline) && typeId && name)
        openSpeciality(search, isOnline && !isPlaced ? words.avaliablity : words.location);
      else
        pickPlace({
          // The listing waits for this callback. It sorts by location whatever the mode, since
          // this path is about choosing a place.
          goBackCallback: () => openSpeciality(search, words.location),
          postEventClickSelectLocation: (placeName) =>
            postEventClickSelectLocation(reader, { id: typeId ?? '', name }, placeName, isOnline),
        });
      // Counts the tap on both paths. It does not wait for the picker's callbacks, so the event
      // does not depend on a place being chosen.
      postPastSearchClicked(reader, search);
    }
  };
}
