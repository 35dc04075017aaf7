import { useNavigation, type NavigationProp, type ParamListBase } from '@react-navigation/native';
import type { ClinicalResult } from '@/api/symptoms';
import { AppRoutes } from '@/common/routes';
import { useConsultData } from '@/providers/ConsultData';
import { CommonLogEvent } from '@/platform/logging';
import { usePlaceFirst, usePlacePicker } from '../place/usePlaceFirst';
import type { DoctorRecord } from '../types';
import type { Reader } from '../useReader';
import {
  postDoctorClicked,
  postEventClickSelectLocation,
  postSearchedResultCTEvent,
  postSpecialityEvent,
  type Bucket,
} from './events';
import type { Speciality } from './model';
import { useFound } from './useFound';
import { useListing } from './useListing';
import { useSymptomChecker } from './useSymptomChecker';

const LOG_TAG = 'ConsultHomeScreen';

type Options = { reader: Reader; isOnlineConsultMode: boolean; consultTypeCta?: string };

/** Where each speciality and each result of a search leads. */
export function useResultPresses({ reader, isOnlineConsultMode, consultTypeCta }: Options) {
  const navigation = useNavigation<NavigationProp<ParamListBase>>();
  const { selectedConsultTabSectionType, searchText: text } = useConsultData();
  const { found } = useFound();
  const isVideo = selectedConsultTabSectionType === 'VIDEO_CONSULT';
  const listing = useListing(isVideo);
  const placeFirst = usePlaceFirst(isVideo);
  const pickPlace = usePlacePicker(isVideo);
  const openSymptomChecker = useSymptomChecker();

  const reportPress = (name: unknown, bucket: Bucket) =>
    postSearchedResultCTEvent(reader, { text, found }, { name, bucket });

  const reportPlace =
    (speciality: Partial<Speciality> = {}) =>
    (placeName: string) =>
      postEventClickSelectLocation(reader, speciality, placeName, isOnlineConsultMode);

  /** A doctor who is seen by video can be anywhere. */
  function whenPlaced(speciality: Speciality, act: () => void) {
    if (isVideo) act();
    else placeFirst(act, { postEventClickSelectLocation: reportPlace(speciality) });
  }

  const pressRow = (speciality: Speciality) =>
    whenPlaced(speciality, () => {
      void CommonLogEvent(LOG_TAG, speciality.name);
      postSpecialityEvent(reader, speciality.name, speciality.id);
      listing.openFor(speciality, 'false', { consultTypeCta });
    });

  const pressSpeciality = (speciality: Speciality) =>
    whenPlaced(speciality, () => {
      postSpecialityEvent(reader, speciality.name, speciality.id);
      reportPress(speciality.name, 'Speciality');
      listing.openFor(speciality, 'true', { consultTypeCta });
    });

  function pressDoctor(doctor: DoctorRecord) {
    postDoctorClicked(reader, doctor);
    reportPress(doctor.displayName, 'Doctor');
    void CommonLogEvent(LOG_TAG, 'renderSearchDoctorResultsRow clicked');
    navigation.navigate(AppRoutes.DoctorDetails, { doctorId: doctor.id, callSaveSearch: 'true' });
  }

  const openTreating = ({ speciality }: ClinicalResult) =>
    listing.open({ specialities: [speciality ?? ''], consultTypeCta });

  const isTreated = ({ speciality }: ClinicalResult) => speciality?.toUpperCase() !== 'ABSENT';

  function pressProcedure(procedure: ClinicalResult) {
    reportPress(procedure.name, 'Procedure');
    if (isTreated(procedure)) openTreating(procedure);
    else openSymptomChecker();
  }

  function pressSymptom(symptom: ClinicalResult) {
    reportPress(symptom.name, 'Symptoms');
    if (!isTreated(symptom)) openSymptomChecker();
    else if (isVideo || reader.place) openTreating(symptom);
    // The user then finds the symptom still there, and may press another one.
    else pickPlace({ goBack: true, postEventClickSelectLocation: reportPlace() });
  }

  return { pressRow, pressSpeciality, pressDoctor, pressProcedure, pressSymptom };
}
