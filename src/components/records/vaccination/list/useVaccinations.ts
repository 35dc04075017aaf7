/*
 * Loads the vaccinations through useRecordList and ties the list's actions to events, navigation
 * and the form. The route's params decide whether one person's records or the whole family's are
 * asked for. Adding and editing share openForm, which hands list.reload to the form so that the
 * list can be refreshed from there.
 */
import { useNavigation, useRoute, type RouteProp } from '@react-navigation/native';
import type { Navigation } from '@/common/navigation';
import { PubSubTypes } from '@/common/pubSubTypes';
import { AppRoutes } from '@/common/routes';
import { getPatientLumyxMedicalRecordsApi } from '@/graphql/calls/records';
import { initialSortByDays, phrSortByDate } from '@/helpers/records/recordGroups';
import { publish } from '@/platform/bus';
import { useRecordList } from '../../useRecordList';
import type { AddVaccinationParams } from '../form/params';
import type { VaccinationEntry } from '../vaccinations';
import { editingStarted, vaccinationDeleted, vaccinationSeen } from './events';

export type VaccinationParams = {
  /** The records of the whole family. */
  allProfileClick?: boolean;
};

/** The vaccinations on record, and what can be done with them. */
export function useVaccinations() {
  const navigation = useNavigation<Navigation>();
  const { params } = useRoute<RouteProp<{ List: VaccinationParams | undefined }>>();
  const { allProfileClick = false } = params ?? {};
  const list = useRecordList({
    screen: 'VaccinationScreen',
    allProfileClick,
    async ask(client, { patientId, allProfile, mobileNumber }, known: VaccinationEntry[] = []) {
      // A tuple, through as const, so that it can be spread into the last two positional arguments
      // in this order.
      const whom = [allProfile, mobileNumber] as const;
      const answer = await getPatientLumyxMedicalRecordsApi(client, patientId, ['IMMUNIZATION'], '', ...whom);
      const records = answer.getPatientLumyxMedicalRecords_V3?.immunizations?.response;
      // No list, not even an empty one, says nothing of what is on record.
      if (!records) return known;
      // An empty array gets this far and empties the list, since it does say that there are no
      // records, whereas a missing one has returned the known entries above.
      return phrSortByDate(records.map((data): VaccinationEntry => ({ type: 'immunization', data })));
    },
    idOf: ({ data }) => data.id,
  });
  const { whose, entries } = list;

  // The fields of more come last, so they win over the defaults. allProfileClick has to go along:
  // useVaccinationForm hands on documentID only when it is true.
  const openForm = (more?: AddVaccinationParams) =>
    navigation.navigate(AppRoutes.AddVaccinationRecord, {
      allProfileClick,
      onRecordAdded: list.reload,
      ...more,
    } satisfies AddVaccinationParams);

  return {
    ...list,
    sections: initialSortByDays('immunization', entries, []),

    open(entry: VaccinationEntry) {
      vaccinationSeen(whose, entry.data);
      navigation.navigate(AppRoutes.VaccinationDoseScreen, { data: entry });
    },

    add: () => openForm(),

    // selectedRecordID also serves as the form's key, so editing another record starts with fresh
    // state.
    edit(entry: VaccinationEntry) {
      const { id, documentId, uhid } = entry.data;
      editingStarted(whose, entry.data);
      openForm({
        selectedRecord: entry,
        selectedRecordID: id,
        documentID: documentId,
        editRecord: uhid,
      });
    },

    // The event waits for remove and is posted only if its result is truthy; otherwise nothing is
    // told.
    async drop({ data }: VaccinationEntry) {
      if (await list.remove(data, 'IMMUNIZATION')) vaccinationDeleted(whose, data);
    },

    // Publishes Back on the bus instead of navigating, so leaving depends on a subscriber that
    // acts on it.
    leave: () => publish(PubSubTypes.Back),
  };
}
