/*
 * Loads the records of one kind and gives a list page its sections and actions. The loading,
 * reloading and removing are left to useRecordList, which gets the request and the way to read an
 * id from here. Answers are sorted by date, and the entries are then put into sections. The
 * route's parameters decide whether the whole family is meant and where leaving leads.
 */
import { useNavigation, useRoute, type RouteProp } from '@react-navigation/native';
import type { Navigation } from '@/common/navigation';
import { PubSubTypes } from '@/common/pubSubTypes';
import { AppRoutes } from '@/common/routes';
import { getPatientLumyxMedicalRecordsApi } from '@/graphql/calls/records';
import { initialSortByDays, phrSortByDate } from '@/helpers/records/recordGroups';
import { publish } from '@/platform/bus';
import type { AddRecordParams } from '../form/params';
import { useRecordList } from '../useRecordList';
import { addingStarted } from '../events';
import { recordDeleted, recordSeen } from './events';
import type { ListedRecord, RecordKind } from './kinds';

export type RecordListParams = {
  /** The records of the whole family. */
  allProfileClick?: boolean;
  /** The hub hands it to every list; they reach the records without it. */
  authToken?: string;
  /** Leaving leads to the tab of the health records, wherever the user came from. */
  callDataBool?: boolean;
};

/** The records of one kind, and what can be done with them. */
export function useRecords<Data extends ListedRecord>(kind: RecordKind<Data>) {
  const navigation = useNavigation<Navigation>();
  const { params } = useRoute<RouteProp<{ List: RecordListParams | undefined }>>();
  const { allProfileClick = false, callDataBool } = params ?? {};
  const list = useRecordList({
    screen: kind.screen,
    allProfileClick,
    async ask(client, { patientId, allProfile, mobileNumber }) {
      const whom = [allProfile, mobileNumber] as const;
      const data = await getPatientLumyxMedicalRecordsApi(client, patientId, [kind.type], '', ...whom);
      const answer = data.getPatientLumyxMedicalRecords_V3;
      // A missing answer, group or response ends as an empty list, and null records are dropped
      // below. Each remaining one is wrapped as { data }, the shape that idOf and the cards
      // unwrap.
      const records = (answer && kind.recordsIn(answer)) ?? [];
      return phrSortByDate(records.flatMap((record) => (record ? [{ data: record }] : [])));
    },
    idOf: ({ data }) => data.id,
  });
  const { whose, entries } = list;

  // Adding and editing share this. What edit passes is spread last, and list.reload goes along so
  // that the form can have the list fetched again.
  const openForm = (more?: AddRecordParams) =>
    navigation.navigate(AppRoutes.AddRecord, {
      recordType: kind.type,
      allProfileClick,
      onRecordAdded: list.reload,
      ...more,
    } satisfies AddRecordParams);

  return {
    ...list,
    sections: initialSortByDays(kind.category, entries, []),

    open(record: Data) {
      recordSeen(whose, kind, record);
      // The kind's flag becomes the name of a parameter: a bill arrives as { data, medicalBill:
      // true, allProfileClick }.
      navigation.navigate(AppRoutes.HealthRecordDetails, {
        data: record,
        [kind.detailsFlag]: true,
        allProfileClick,
      });
    },

    add() {
      addingStarted(kind.eventSources.added);
      openForm();
    },

    // In spite of its name, editRecord carries the record's uhid and not a flag.
    edit: (record: Data) =>
      openForm({
        selectedRecord: record,
        selectedRecordID: record.id,
        documentID: record.documentId,
        editRecord: record.uhid,
      }),

    async drop(record: Data) {
      // The event waits for the removal, and a falsy result sends none.
      if (await list.remove(record, kind.type)) recordDeleted(whose, kind.eventSources.deleted, record);
    },

    leave() {
      if (callDataBool) navigation.navigate(AppRoutes.HEALTH_RECORDS);
      else publish(PubSubTypes.Back);
    },
  };
}
