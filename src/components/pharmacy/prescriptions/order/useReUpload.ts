/*
 * Collects picked files and chosen records for an existing order and submits them in two phases.
 * First the files are stored, which gives each a URL and an id; then the URLs and ids of files and
 * records go to the order in one mutation. Each phase has its own `useSaving`, so each has its own
 * error text, and the second starts only if the first came through. Results of the first phase
 * outlive a failed attempt. At the end the order is noted as on hold and the screen is left.
 */
import { useRef, useState } from 'react';
import { useSelector } from 'react-redux';
import { getUuidV4 } from '@/common/uuid';
import type { ChosenRecord } from '@/components/shared/prescriptions/records/types';
import type { PickedFile } from '@/components/shared/prescriptions/upload/pick';
import { useUIElements } from '@/components/ui/UIElementsContext';
import { common } from '@/config/strings/common';
import { useClient } from '@/graphql/client/context';
import {
  GET_MEDICINE_ORDER_OMS_DETAILS_WITH_ADDRESS,
  RE_UPLOAD_PRESCRIPTION,
} from '@/graphql/documents/pharmacy/orders';
import { updatePrescriptionUrls } from '@/helpers/pharmacy/cartPrescriptions';
import { noResult, settle } from '@/helpers/settle';
import { useSaving } from '@/helpers/useSaving';
import { CommonLogEvent } from '@/platform/logging';
import { useCurrentPatient } from '@/providers/patients';
import { pharmacyHomepageActions, pharmacyHomepageSelector } from '@/store/pharmacyHomepage/slice';
import { store } from '@/store/store';
import { pickedFile, pickedRecord } from './model';
import { useSubmitted } from './useSubmitted';

export type ReUpload = {
  orderAutoId?: number | string | null;
  /** The patient whose order it is; the files are stored with their records. */
  patientId?: string;
  phyPrescriptionsProp?: PickedFile[];
  ePrescriptionsProp?: ChosenRecord[];
};

/**
 * The part that stored files and chosen records have in common, which lets `send` treat both as
 * one list.
 */
type Stored = { uploadedUrl: string; lumyxPrescriptionFileId?: string | null };

/**
 * The id belongs to the entry in the list and not to the file, so picking the same file twice
 * still gives two distinct entries.
 */
const withIds = (files: readonly PickedFile[]) => files.map((file) => ({ id: getUuidV4(), file }));
/**
 * Leaves out null, undefined and empty texts and separates the rest by commas: ['a', null, 'b']
 * becomes 'a,b'.
 */
const joined = (texts: readonly (string | null | undefined)[]) => texts.filter(Boolean).join();

/** Sends better prescriptions for an order that waits for them. */
export function useReUpload({
  orderAutoId,
  phyPrescriptionsProp = [],
  ePrescriptionsProp = [],
  ...given
}: ReUpload) {
  const client = useClient();
  const currentId = useCurrentPatient()?.id;
  // An explicitly given patient wins over the current one, since the order may belong to somebody
  // else.
  const patientId = given.patientId ?? currentId ?? '';
  const { onHoldOptionOrder } = useSelector(pharmacyHomepageSelector);
  const { showVelAlert } = useUIElements();
  const finish = useSubmitted();
  const tell = (description: string) =>
    showVelAlert({ title: common.uhOh, description, unDismissable: true });
  const storing = useSaving(() => tell('Error occurred while uploading physical prescription(s).'));
  const sending = useSaving(() => tell('Something went wrong, please try later.'));
  // The props only seed the state; later changes to them do not reach the lists.
  const [files, setFiles] = useState(() => withIds(phyPrescriptionsProp));
  const [records, setRecords] = useState(ePrescriptionsProp);
  /** Files that have arrived, which another attempt does not send again. */
  const stored = useRef(new Map<PickedFile, Stored>());

  async function storeFile(file: PickedFile) {
    // Looked up by the identity of the file object. If two of three files arrived and the third
    // failed, the next attempt uploads just the third.
    const known = stored.current.get(file);
    if (known) return known;
    const [saved] = await updatePrescriptionUrls(client, patientId, [file]);
    stored.current.set(file, saved!);
    return saved!;
  }

  /** Asks the back end whether the order has got these files. */
  async function hasFiles(orderId: number, ids: string) {
    const { data } = await client.query({
      query: GET_MEDICINE_ORDER_OMS_DETAILS_WITH_ADDRESS,
      variables: { patientId, orderAutoId: orderId },
    });
    return data.getMedicineOrderOMSDetailsWithAddress?.medicineOrderDetails?.lumyxPrescriptionFileId === ids;
  }

  async function send(orderId: number, sent: readonly Stored[]) {
    const lumyxPrescriptionFileId = joined(sent.map((one) => one.lumyxPrescriptionFileId));
    const fileUrl = joined(sent.map((one) => one.uploadedUrl));
    // `hasFiles` compares against the very string that was sent, so `ask` has to get the same
    // joined ids, in the same order, as the mutation.
    await settle({
      async send() {
        const { data } = await client.mutate({
          mutation: RE_UPLOAD_PRESCRIPTION,
          variables: { prescriptionInput: { orderId, fileUrl, lumyxPrescriptionFileId } },
        });
        const isTaken = data.reUploadPrescription?.success;
        // A missing answer and a plain false both count as not taken; the value is handed on so
        // that the two can still be told apart.
        if (!isTaken) throw noResult(isTaken);
        return true;
      },
      ask: () => hasFiles(orderId, lumyxPrescriptionFileId),
      // Turns false into undefined, so that "not there" is passed on as no result and not as a
      // result of its own.
      resultIn: (isThere) => isThere || undefined,
    });
  }

  function noteOnHold(orderId: number) {
    // Ids may be numbers or strings, so both sides are compared as text: 12 and '12' are the same
    // order. One already noted is not dispatched again.
    if (onHoldOptionOrder.some(({ id }) => String(id) === String(orderId))) return;
    store.dispatch(pharmacyHomepageActions.setOnHoldOptionOrder([{ id: String(orderId) }]));
  }

  return {
    files: files.map(({ id, file }) => pickedFile(file, id)),
    records: records.map(pickedRecord),
    isBusy: storing.isBusy || sending.isBusy,
    isEmpty: !files.length && !records.length,
    addFiles: (added: PickedFile[]) => setFiles((known) => [...known, ...withIds(added)]),
    addRecords: (added: ChosenRecord[]) => setRecords((known) => [...known, ...added]),
    /** Takes out all files of the same name. */
    removeFile(removedId: string) {
      void CommonLogEvent('UploadPrescription', 'Physical prescription filter');
      // The id only finds the title; the filter then goes by title. With two entries titled 'rx'
      // under ids 1 and 2, removing 1 takes out both.
      const removed = files.find(({ id }) => id === removedId);
      setFiles((known) => known.filter(({ file }) => file.title !== removed?.file.title));
    },
    removeRecord: (removedId: string) => setRecords((known) => known.filter(({ id }) => id !== removedId)),
    async submit() {
      const orderId = Number.parseInt(String(orderAutoId), 10);
      let sent: Stored[] | undefined;
      await storing.run('UploadPrescription_onPressSubmit_try', async () => {
        // The results keep the order of `files`. One failure rejects the whole, but uploads
        // already under way go on and are still remembered when they arrive.
        sent = await Promise.all(files.map(({ file }) => storeFile(file)));
      });
      // Stays undefined unless the storing went through. With records alone it is an empty array,
      // which is truthy, so the submission goes on.
      if (!sent) return;
      await sending.run('UploadPrescription_submitPrescriptionMedicineOrder', async () => {
        // Files come before records, and this order carries over to both comma-separated lists,
        // the URLs and the ids.
        await send(orderId, [...sent!, ...records]);
        noteOnHold(orderId);
        finish();
      });
    },
  };
}
