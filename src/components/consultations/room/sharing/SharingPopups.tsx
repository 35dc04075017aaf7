/*
 * Draws the dialogs that lie over a chat room while something is shared or viewed. The room's
 * state holds one `popup` value, so at most one of the attach, records and unsupported-format
 * dialogs is open, and moving between them means sending the room a `changed` message. What the
 * patient picks goes on to `sharing`, which queues the work. An opened PDF does not depend on
 * `popup`: it stays for as long as `file.pdf` is set.
 */
import { SelectEPrescriptionModal } from '@/components/shared/prescriptions/records/SelectEPrescriptionModal';
import { UploadPrescriprionPopup } from '@/components/shared/prescriptions/upload/UploadPrescriprionPopup';
import { BottomPopUp } from '@/components/ui/BottomPopUp';
import { PopUpButton } from '@/components/ui/PopUpButton';
import { RenderPdf } from '@/components/ui/RenderPdf';
import { alerts } from '@/config/strings/codes';
import { LocalStrings } from '@/config/strings/localStrings';
import { CleverTapEventName } from '@/helpers/analytics/names';
import type { RoomPopup } from '../core/state';
import type { Room } from '../core/types';
import { postUploadEvent } from '../events/senders';
import type { OpenFile } from './useOpenFile';
import type { Sharing } from './useSharing';

type SharingPopupsProps = {
  room: Room;
  sharing: Sharing;
  file: OpenFile;
  /** A video call is using the camera. */
  isVideoCall?: boolean;
};

const instructions = [
  LocalStrings.clearPicture,
  LocalStrings.details,
  'Only JPG / PNG / PDF type files up to 25 MB are allowed',
];
const optionTexts = {
  camera: LocalStrings.photo,
  gallery: 'CHOOSE FROM\nDEVICE',
  prescription: 'UPLOAD FROM\n HEALTH RECORDS',
};

/** Where the patient chooses what to share, and sees what was shared. */
export function SharingPopups({ room, sharing, file, isVideoCall }: SharingPopupsProps) {
  const { popup } = room.state;
  // Called without an argument it sets `popup` to undefined, which is how `close` works.
  const open = (next?: RoomPopup) => room.send({ type: 'changed', to: { popup: next } });
  const close = () => open();
  return (
    <>
      <UploadPrescriprionPopup
        type="Consult Flow"
        isVisible={popup === 'attach'}
        heading="Attach File(s)"
        instructionHeading={LocalStrings.instructions}
        instructions={instructions}
        optionTexts={optionTexts}
        blockCamera={isVideoCall}
        blockCameraMessage={alerts.Open_camera_in_video_call}
        hideTAndCs
        onClickClose={close}
        onResponse={(kind, files, source) => {
          // Records are picked in a second dialog, so `popup` goes from 'attach' to 'records' and
          // nothing is uploaded yet.
          if (kind === 'E-PRESCRIPTION') {
            postUploadEvent(room, CleverTapEventName.UPLOAD_PHR_CLICK_CHATROOM);
            return open('records');
          }
          close();
          // Whatever does not come from 'Camera' is counted as a choice from the gallery.
          const event =
            source === 'Camera'
              ? CleverTapEventName.TAKE_PHOTO_CLICK_CHATROOM
              : CleverTapEventName.GALLERY_UPLOAD_PHOTO_CLICK_CHATROOM;
          postUploadEvent(room, event);
          return sharing.uploadDocument(files, source);
        }}
      />
      {popup === 'records' && (
        <SelectEPrescriptionModal
          isVisible
          patientId={room.appointment.patientId}
          showLabResults
          onSubmit={(records) => {
            // Closing does not wait for the sharing: `shareHealthRecords` queues the records and
            // returns, and a later failure is told by an alert.
            close();
            sharing.shareHealthRecords(records);
          }}
        />
      )}
      {popup === 'unsupportedFormat' && <UnsupportedFormat onClose={close} />}
      {file.pdf && <RenderPdf {...file.pdf} isPopup setDisplayPdf={file.closePdf} />}
    </>
  );
}

const UnsupportedFormat = ({ onClose }: { onClose: () => void }) => (
  <BottomPopUp
    title={LocalStrings.hi}
    description="Opps ! The selected jpg format is unsupport. Please choose a different one"
  >
    <PopUpButton title={LocalStrings.ok} testID="GotIt" onPress={onClose} />
  </BottomPopUp>
);
