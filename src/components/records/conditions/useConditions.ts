/*
 * Loads the health conditions of one patient or the whole family and turns what the user does with
 * them into navigation, reports or a message on the bus. The hook tells useRecordList how to ask
 * for entries and how to identify them, then spreads what that list returns and adds its own
 * sections and actions. The form receives list.reload, so that a saved record can show up.
 */
import { useNavigation, useRoute, type RouteProp } from '@react-navigation/native';
import type { Navigation } from '@/common/navigation';
import { PubSubTypes } from '@/common/pubSubTypes';
import { AppRoutes } from '@/common/routes';
import { getPatientLumyxMedicalRecordsApi } from '@/graphql/calls/records';
import { initialSortByDays } from '@/helpers/records/recordGroups';
import { publish } from '@/platform/bus';
import { useCurrentPatient } from '@/providers/patients';
import type { AddRecordParams } from '../form/params';
import { useRecordList } from '../useRecordList';
import { addingStarted } from '../events';
import { conditionDeleted, conditionSeen } from './events';
import { conditionTypes, entriesOf, type ConditionEntry } from './model';

export type HealthConditionParams = {
  /** The records of the whole family. */
  allProfileClick?: boolean;
};

/** Health conditions of every kind, and what can be done with them. */
export function useConditions() {
  const navigation = useNavigation<Navigation>();
  const { params } = useRoute<RouteProp<{ List: HealthConditionParams | undefined }>>();
  const { allProfileClick = false } = params ?? {};
  const list = useRecordList({
    screen: 'HealthConditionScreen',
    allProfileClick,
    async ask(client, { patientId, allProfile, mobileNumber }) {
      const whom = [allProfile, mobileNumber] as const;
      // conditionTypes goes in as a whole, not one call for each kind. entriesOf must pair each
      // record with its kind, since the title, the form and the removal below read it.
      const data = await getPatientLumyxMedicalRecordsApi(client, patientId, conditionTypes, '', ...whom);
      return entriesOf(data.getPatientLumyxMedicalRecords_V3);
    },
    idOf: ({ data }) => data.id,
  });
  const { whose, entries } = list;
  const patient = useCurrentPatient();

  // `more` is spread last, so a field given by the caller wins over the two set here.
  const openForm = (more: AddRecordParams) =>
    navigation.navigate(AppRoutes.AddRecord, {
      allProfileClick,
      onRecordAdded: list.reload,
      ...more,
    } satisfies AddRecordParams);

  return {
    ...list,
    sections: initialSortByDays('health-conditions', entries, []),

    open(entry: ConditionEntry) {
      // The reports of this list describe the patient of the application, whosever records show.
      conditionSeen({ ...whose, profile: patient, chosen: patient }, entry);
      navigation.navigate(AppRoutes.HealthRecordDetails, {
        data: entry.data,
        healthCondition: true,
        healthHeaderTitle: entry.kind.title,
        allProfileClick,
      });
    },

    add() {
      addingStarted('Health Condition');
      openForm({ recordType: 'MEDICALCONDITION' });
    },

    // The form takes the kind of the entry itself, unlike in add, which starts as a
    // MEDICALCONDITION.
    edit: ({ data, kind }: ConditionEntry) =>
      openForm({
        recordType: kind.type,
        selectedRecord: data,
        selectedRecordID: data.id,
        documentID: data.documentId,
        editRecord: data.uhid,
      }),

    // Reported only if the removal resolves to a truthy result, so a refused one does not count as
    // a deletion.
    async drop(entry: ConditionEntry) {
      if (await list.remove(entry.data, entry.kind.type)) conditionDeleted(whose, entry);
    },

    leave: () => publish(PubSubTypes.Back),
  };
}
