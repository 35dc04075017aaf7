/*
 * Decides what happens when the user presses an entry under the empty search field. Doctors open
 * their own page directly. Specialities, whether listed or from a past search, first pass through
 * whenPlaced, which asks for a place if a hospital visit has none, and then open the listing.
 * Events about the speciality are posted inside that step, so they are sent once the place is
 * settled. The props supply the events that differ between pages.
 */
import { useNavigation } from '@react-navigation/native';
import type { Navigation } from '@/common/navigation';
import { useAppCommonData } from '@/providers/AppCommonData';
import { AppRoutes } from '@/common/routes';
import { doctor_search_listing as words } from '@/config/strings/consultations';
import type { LocationDetails } from '@/helpers/address';
import { CommonLogEvent } from '@/platform/logging';
import { usePlaceFirst } from '../place/usePlaceFirst';
import { useReader } from '@/components/shared/booking/useReader';
import { postPastSearchEvent } from './events';
import type { KnownDoctor, PastSearch, Speciality } from './model';
import { useListing } from './useListing';

/**
 * The caller owns these events. The one about a chosen place may be left out, and is then not
 * posted.
 */
export type DefaultSearchComponentProps = {
  topSpecialities: readonly Speciality[];
  postSymptomTrackEvent: () => void;
  postSpecialityEvent: (name: string, id: string, source?: string) => void;
  postEventClickSelectLocation?: (name: string, id: string, screen: string, placeName: string) => void;
  isOnlineConsultMode?: boolean;
  /** Puts the nearest doctors first, in a video consult too. */
  locationFlagOnlineConsultation?: boolean;
};

const LOG_TAG = 'ConsultHomeScreen';

/** Where the doctors, searches and specialities under the empty search field lead. */
export function useDefaultSearch(props: DefaultSearchComponentProps) {
  const isOnline = Boolean(props.isOnlineConsultMode);
  const navigation = useNavigation<Navigation>();
  const { locationDetails } = useAppCommonData();
  const reader = useReader();
  const listing = useListing(isOnline);
  const placeFirst = usePlaceFirst(isOnline);

  // The route takes undefined for a missing id, so null is turned into it.
  const openDoctor = (doctorId?: string | null) =>
    navigation.navigate(AppRoutes.DoctorDetails, { doctorId: doctorId ?? undefined, callSaveSearch: 'true' });

  /** Opens the doctors of a speciality, sorted by distance when the user has just picked a place. */
  function openListing(speciality: Speciality, pickedPlace?: LocationDetails) {
    // The next free time decides just for a video consult with no flag and no new place. Once a
    // place has been picked, the order is by distance, even online.
    const isByTime = isOnline && !props.locationFlagOnlineConsultation && !pickedPlace;
    // These values override the order that useListing would choose by itself. The new place goes
    // before the stored one for the city.
    listing.openFor(speciality, 'false', {
      sortBy: isByTime ? words.avaliablity : words.location,
      city: (pickedPlace ?? locationDetails)?.city,
    });
  }

  // Runs the action at once for a video consult or when a place is stored. Otherwise the action
  // waits for the picked place and receives it as an argument, because locationDetails in this
  // closure still has the value from the draw in which the user pressed.
  function whenPlaced(act: (pickedPlace?: LocationDetails) => void, reportPlace?: (name: string) => void) {
    if (isOnline || locationDetails) act();
    else placeFirst(act, { postEventClickSelectLocation: reportPlace });
  }

  function openPastSpeciality(search: PastSearch) {
    const { typeId: id, name } = search;
    whenPlaced(
      (place) => {
        postPastSearchEvent(reader, search, false);
        // The press itself has been reported by now. Without an id or a name there is no
        // speciality to open, so it ends here.
        if (!id || !name) return;
        props.postSpecialityEvent(name, id, 'Past searches');
        openListing({ id, name }, place);
      },
      (placeName) => props.postEventClickSelectLocation?.(name ?? '', id ?? '', '', placeName),
    );
  }

  return {
    // Known doctors may carry their id in either field; id is taken first and typeId when it is
    // empty or missing.
    pressDoctor: ({ id, typeId }: KnownDoctor) => openDoctor(id || typeId),
    // A past search of another type does nothing when pressed.
    pressSearch(search: PastSearch) {
      if (search.searchType === 'DOCTOR') {
        void CommonLogEvent(LOG_TAG, 'Doctor Search Move clicked');
        postPastSearchEvent(reader, search, true);
        openDoctor(search.typeId);
      } else if (search.searchType === 'SPECIALTY') {
        void CommonLogEvent(LOG_TAG, 'Doctor Search Move  SPECIALTY clicked');
        openPastSpeciality(search);
      }
    },
    pressSpeciality: (speciality: Speciality) =>
      whenPlaced((place) => {
        // Posted before the listing opens, and in the hospital case after the place has been asked
        // for.
        props.postSpecialityEvent(speciality.name ?? '', speciality.id);
        openListing(speciality, place);
      }),
  };
}
