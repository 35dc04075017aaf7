/*
 * Offers the ways to add prescriptions to an order and passes on only what still fits. The popup
 * answers either with picked files, which go to onFiles, or with the wish for an e-prescription,
 * which opens a second modal whose records go to onRecords. Nothing chosen is kept here, so the
 * parent has to pass its grown lists back for the next count to be right.
 */
import { useState } from 'react';
import { SelectEPrescriptionModal } from '@/components/shared/prescriptions/records/SelectEPrescriptionModal';
import type { ChosenRecord } from '@/components/shared/prescriptions/records/types';
import { MAX_FILE_LENGTH, type PickedFile } from '@/components/shared/prescriptions/upload/pick';
import { UploadPrescriprionPopup } from '@/components/shared/prescriptions/upload/UploadPrescriprionPopup';
import type { Source } from '@/components/shared/prescriptions/upload/usePicking';
import { common } from '@/config/strings/common';
import { diagnostics } from '@/config/strings/labTests';
import { showAlert } from '@/platform/alerts';

const optionTexts = {
  camera: 'TAKE A PHOTO',
  gallery: 'CHOOSE\nFROM GALLERY',
  prescription: 'SELECT FROM\nE-PRESCRIPTION',
};

const instructions = [
  'Take clear picture of your complete prescription. (edge to edge)',
  'Doctor details & date of the prescription should be clearly visible.',
  'Ensure a valid prescription, for acute illnesses such as Virals, infections etc a recent prescription is required. For Chronic illnesses such as Blood pressure & diabetes, upto 1 year old prescriptions are acceptable',
];

type ReUploadSourcesProps = {
  isOpen: boolean;
  onClose: () => void;
  /** The patient whose order it is. */
  patientId?: string;
  /** The files that are chosen already. */
  files?: readonly unknown[];
  records?: readonly { id: string }[];
  onFiles: (files: PickedFile[], source: Source) => void;
  /** Called only with records that were not chosen before. */
  onRecords: (records: ChosenRecord[]) => void;
};

/** Lets the user choose better prescriptions for an order that waits for them. */
export function ReUploadSources(props: ReUploadSourcesProps) {
  const { files = [], records = [], onClose } = props;
  // Kept apart from isOpen, because the popup is already closed by the time the records are
  // chosen.
  const [isPicking, setIsPicking] = useState(false);

  // Counts files and records together, and takes a new batch whole or not at all. If the limit
  // were 5, with 2 files and 1 record attached, 2 more would pass and 3 more would be refused with
  // an alert.
  function hasRoomFor({ length }: readonly unknown[]) {
    const hasRoom = files.length + records.length + length <= MAX_FILE_LENGTH;
    if (!hasRoom) showAlert(common.note, diagnostics.invalidFileLength);
    return hasRoom;
  }

  function choose(chosen: ChosenRecord[]) {
    setIsPicking(false);
    // The modal starts with the attached records selected, so they can come back among the chosen
    // ones. They are dropped before the count, or they would count twice: with a and b attached,
    // a, b and c leave only c. If nothing new is left, there is neither an alert nor a call.
    const added = chosen.filter(({ id }) => !records.some((one) => one.id === id));
    if (added.length && hasRoomFor(added)) props.onRecords(added);
  }

  return (
    <>
      <UploadPrescriprionPopup
        type="Re-Upload"
        isVisible={props.isOpen}
        disabledOption="NONE"
        heading="Re-Upload Prescription(s)"
        instructionHeading="Instructions For Uploading Prescriptions"
        instructions={instructions}
        optionTexts={optionTexts}
        onClickClose={onClose}
        onResponse={(kind, picked, source = 'Gallery') => {
          // Comes before anything else, so that the popup closes whatever the answer is, even when
          // the files are refused or the modal for records follows.
          onClose();
          if (kind === 'E-PRESCRIPTION') setIsPicking(true);
          else if (picked.length && hasRoomFor(picked)) props.onFiles(picked, source);
        }}
      />
      {isPicking && (
        <SelectEPrescriptionModal
          isVisible
          patientId={props.patientId}
          isOwnOnly
          selectedEprescriptionIds={records.map(({ id }) => id)}
          onSubmit={choose}
        />
      )}
    </>
  );
}
