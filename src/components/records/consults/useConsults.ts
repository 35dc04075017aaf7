/*
 * Loads consultations and prescriptions, keeps the sortings the user has picked, and supplies the
 * actions of the list and its cards. Entries come from useRecordList and pass through sectionsOf
 * on each render; orders go through useMedicineCart, whose busy state counts as loading. When a
 * link opened the list, its record is looked up among the entries and opened as soon as it is
 * found.
 */
import { useNavigation, useRoute, type RouteProp } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import type { StackNavigation } from '@/common/navigation';
import { PubSubTypes } from '@/common/pubSubTypes';
import { AppRoutes } from '@/common/routes';
import { consultSortByDate } from '@/helpers/records/recordGroups';
import { publish } from '@/platform/bus';
import type { AddRecordParams } from '../form/params';
import { useRecordList } from '../useRecordList';
import { useWhose } from '../whose';
import { addingStarted } from '../events';
import { recordDeleted, recordLinked, recordOrdered, recordSeen } from './events';
import {
  contentOf,
  linkedRecord,
  medicinesOf,
  prescriptionOf,
  sectionsOf,
  type ConsultEntry,
  type Consultation,
  type Sorting,
} from './model';
import { useMedicineCart } from './useMedicineCart';

export type ConsultRxParams = {
  /** The records of the whole family. */
  allProfileClick?: boolean;
  /** A link opened the list: leaving it leads to the hub. */
  callDataBool?: boolean;
  /**
   * Only the value of LINK makes the list look for documentId.
   */
  source?: string;
  /** The record that a link opens. */
  documentId?: string | null;
};

const LINK = 'prescriptionDeepLink';

/** Consultations and prescriptions, and what can be done with them. */
export function useConsults() {
  const navigation = useNavigation<StackNavigation>();
  const { params = {} } = useRoute<RouteProp<{ List: ConsultRxParams | undefined }>>();
  const { allProfileClick = false, callDataBool, source, documentId } = params;
  // In the order of choice, the latest last. While it is empty, the records are grouped by age.
  const [sortings, setSortings] = useState<Sorting[]>([]);
  const cart = useMedicineCart();
  const { chosen } = useWhose();
  const list = useRecordList({
    allProfileClick,
    async ask(client, { allProfile }) {
      // Imported when the list asks, so the document does not load together with this module.
      const { GET_PRESCRIPTIONS } = await import('@/graphql/documents/records/reading');
      const { data } = await client.query({
        query: GET_PRESCRIPTIONS,
        variables: { patientId: chosen?.id ?? '', allProfiles: allProfile },
      });
      // Missing records are dropped, since contentOf cannot take null. The sort by date sets the
      // order that sectionsOf keeps for ties.
      const records = data.getPresciptions?.consultations ?? [];
      return consultSortByDate(
        records.flatMap((record): ConsultEntry[] => (record ? [{ type: 'consults', data: record }] : [])),
      );
    },
    idOf: ({ data }) => contentOf(data).sequenceId,
  });
  const { whose, entries } = list;

  function open(record: Consultation) {
    recordSeen(whose, record);
    navigation.navigate(AppRoutes.PrescriptionDetailsComponent, { data: record });
  }

  const linked = source === LINK ? linkedRecord(entries, documentId) : undefined;
  // The parameters of the last link followed, compared by identity: a new link counts as new even
  // if it names the same record.
  const followed = useRef<ConsultRxParams>(undefined);
  const followLink = useEffectEvent((record: Consultation) => {
    // The list may load again later, and must not open the linked record a second time. The next link may open one.
    if (followed.current === params) return;
    // Set before opening, so that a further run with the same parameters stops at the check above.
    followed.current = params;
    recordLinked(whose.mobileNumber, record);
    open(record);
  });
  // params is listed so that a second link to the same record still runs the effect. followLink is
  // an effect event, so it reads the current values without being listed.
  useEffect(() => {
    if (linked) followLink(linked);
  }, [linked, params]);

  const openForm = (more?: AddRecordParams) =>
    navigation.navigate(AppRoutes.AddRecord, {
      recordType: 'PRESCRIPTION',
      allProfileClick,
      onRecordAdded: list.reload,
      ...more,
    } satisfies AddRecordParams);

  return {
    ...list,
    isLoading: list.isLoading || cart.isBusy,
    sections: sectionsOf(entries, sortings),
    sorting: sortings.at(-1),
    // A repeated choice moves to the end: 'Name' after ['Name', 'Date'] gives ['Date', 'Name'], so
    // names form the sections and dates settle ties.
    setSorting: (sorting: Sorting) =>
      setSortings((before) => [...before.filter((one) => one !== sorting), sorting]),
    open,

    add() {
      addingStarted('Doctor Consultation');
      openForm();
    },

    edit(record: Consultation) {
      const content = contentOf(record);
      openForm({
        selectedRecord: record,
        selectedRecordID: content.sequenceId,
        documentID: content.documentId,
        editRecord: content.uhid,
      });
    },

    // list.remove gets its id from sequenceId; the default covers undefined and `??` covers null,
    // so it is a string either way.
    async drop(record: Consultation) {
      const { sequenceId: id = '', ...content } = contentOf(record);
      if (await list.remove({ ...content, id: id ?? '' }, 'PRESCRIPTION')) recordDeleted(whose);
    },

    followUp: (record: Consultation) =>
      navigation.navigate(AppRoutes.DoctorDetails, { doctorId: contentOf(record).doctorId ?? undefined }),

    // Medicines without a SKU are left out, so the list may be empty while the prescription is
    // still ordered.
    order(record: Consultation) {
      const prescription = prescriptionOf(record);
      recordOrdered(prescription);
      cart.order([prescription], medicinesOf(record));
    },

    // movedFrom is passed only if the link's list is known; otherwise the hub gets no parameters.
    leave() {
      if (callDataBool)
        return navigation.popTo(
          AppRoutes.HealthRecordsHome,
          source === LINK && list.isKnown ? { movedFrom: LINK } : undefined,
        );
      return publish(PubSubTypes.Back);
    },
  };
}
