/*
 * Reports a press on a search result or a speciality row and then leads to the matching screen.
 * Specialities go to the listing, if need be after asking for a place, and doctors go to their own
 * page. Procedures and symptoms open either a listing of the doctors who treat them or the symptom
 * checker. The text and the lists found come from the shared consult data and go along with the
 * reports, so these describe the search at the last draw.
 */
import { useNavigation } from '@react-navigation/native';
import type { Navigation } from '@/common/navigation';
import type { ClinicalResult } from '@/api/symptoms';
import { AppRoutes } from '@/common/routes';
import { useConsultData } from '@/providers/ConsultData';
import { doctor_search_listing as words } from '@/config/strings/consultations';
import { CommonLogEvent } from '@/platform/logging';
import { usePlaceFirst, usePlacePicker } from '../place/usePlaceFirst';
import type { DoctorRecord } from '@/helpers/consultations/doctorRecord';
import type { Reader } from '@/components/shared/booking/useReader';
import { postSpecialityEvent } from './events';
import type { Speciality } from './model';
import type { SearchReports } from './reports';
import { useFound } from './useFound';
import { useListing } from './useListing';
import { useSymptomChecker } from './useSymptomChecker';

/**
 * isVideo decides about places and the default order, while isOnlineConsultMode is what the report
 * of a picked place receives. The two are passed separately and can differ.
 */
type Options = {
  reader: Reader;
  reports: SearchReports;
  isOnlineConsultMode: boolean;
  isVideo?: boolean;
  /** The user has chosen a place, which then counts for more than the next free time. */
  locationFlagOnlineConsultation?: boolean;
  consultTypeCta?: string;
};

/** Where each speciality and each result of a search leads. */
export function useResultPresses(options: Options) {
  const { reader, reports, isOnlineConsultMode, consultTypeCta } = options;
  const navigation = useNavigation<Navigation>();
  const { selectedConsultTabSectionType, searchText: text } = useConsultData();
  const { found } = useFound();
  // The chosen tab counts just when isVideo is undefined; an explicit false is kept.
  const { isVideo = selectedConsultTabSectionType === 'VIDEO_CONSULT' } = options;
  const listing = useListing(isVideo);
  const placeFirst = usePlaceFirst(isVideo);
  const pickPlace = usePlacePicker(isVideo);
  const openSymptomChecker = useSymptomChecker();

  const search = { text, found };

  // Takes the speciality first and gives back the callback for the place name. The empty default
  // serves presses that are not about one speciality.
  const reportPlace =
    (speciality: Partial<Speciality> = {}) =>
    (placeName: string) =>
      reports.pickedPlace(reader, speciality, placeName, isOnlineConsultMode);

  /** Hospital visits need a place, which the user is asked for first; video consults do not. */
  function whenPlaced(speciality: Speciality, act: () => void) {
    if (isVideo) act();
    else placeFirst(act, { postEventClickSelectLocation: reportPlace(speciality) });
  }

  // Differs from pressSpeciality in what it records: it posts the general speciality event and
  // opens the listing with callSaveSearch 'false', as the row is not a result of the typed text.
  const pressRow = (speciality: Speciality) =>
    whenPlaced(speciality, () => {
      void CommonLogEvent(reports.logTag, speciality.name);
      postSpecialityEvent(reader, speciality.name, speciality.id);
      listing.openFor(speciality, 'false', { consultTypeCta });
    });

  // The flag adds sortBy to put distance first even for video. Without the flag the key is absent,
  // not undefined, so the default order of useListing survives.
  const pressSpeciality = (speciality: Speciality) =>
    whenPlaced(speciality, () => {
      reports.pressedSpeciality(reader, speciality, search);
      listing.openFor(speciality, 'true', {
        consultTypeCta,
        ...(options.locationFlagOnlineConsultation && { sortBy: words.location }),
      });
    });

  // A doctor's page opens without asking for a place, whatever the kind of consult.
  function pressDoctor(doctor: DoctorRecord) {
    reports.pressedDoctor(reader, doctor, search);
    void CommonLogEvent(reports.logTag, 'renderSearchDoctorResultsRow clicked');
    navigation.navigate(AppRoutes.DoctorDetails, { doctorId: doctor.id, callSaveSearch: 'true' });
  }

  // Goes by the speciality named in the result itself, so the listing gets a list of names here
  // and no speciality id.
  const openTreating = ({ speciality }: ClinicalResult) =>
    listing.open({ specialities: [speciality ?? ''], consultTypeCta });

  // The comparison is made in capitals, so 'Absent' also counts as having no doctors to show.
  const isTreated = ({ speciality }: ClinicalResult) => speciality?.toUpperCase() !== 'ABSENT';

  // Does not ask for a place, in contrast to pressSymptom.
  function pressProcedure(procedure: ClinicalResult) {
    reports.pressedResult(reader, procedure.name, 'Procedure', search);
    if (isTreated(procedure)) openTreating(procedure);
    else openSymptomChecker();
  }

  function pressSymptom(symptom: ClinicalResult) {
    reports.pressedResult(reader, symptom.name, 'Symptoms', search);
    // Checked before the place, because the symptom checker does not need one. A treated symptom
    // then opens its doctors at once for video or with a known place.
    if (!isTreated(symptom)) openSymptomChecker();
    else if (isVideo || reader.place) openTreating(symptom);
    // Back at the search the user can press the symptom again.
    else pickPlace({ postEventClickSelectLocation: reportPlace() });
  }

  return { pressRow, pressSpeciality, pressDoctor, pressProcedure, pressSymptom };
}
