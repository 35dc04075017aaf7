import dayjs from 'dayjs';
import { FILE_LIMIT, inTime } from '@/common/inTime';
import type { ChosenRecord } from '@/components/shared/prescriptions/records/types';
import { fileNameOf, type PickedFile } from '@/components/shared/prescriptions/upload/pick';
import { ADD_CHAT_DOCUMENTS } from '@/graphql/documents/consultations/consultRoom';
import { UPLOAD_MEDIA_DOCUMENT_V2 } from '@/graphql/documents/records/writing';
import { mimeType } from '@/helpers/mimeType';
import type { Room } from '../core/types';
import { reportSentMessage } from '../events/senders';
import { beforeSending } from '../messages/afterSent';
import { codes, type ChatMessage } from '../protocol';

export const isPdfName = (name: string | null | undefined) => /\.pdf$/i.test(name ?? '');

/** Puts a file or a record that the patient has shared into the chat. */
async function publish(room: Room, record: ChatMessage, notice: string) {
  const afterPatientMessageSent = beforeSending(room);
  await room.channel.publish({ id: room.appointment.patientId, ...record });
  afterPatientMessageSent(notice);
}

/** Stores a file with the appointment, once, and then shows it in the chat. */
export async function uploadMediaDocument(room: Room, file: PickedFile, uhid: string) {
  const { client, appointment } = room;
  const fileName = fileNameOf(file);
  const upload = client.mutate({
    mutation: UPLOAD_MEDIA_DOCUMENT_V2,
    variables: {
      MediaPrescriptionUploadRequest: {
        prescribedBy: appointment.doctorInfo.displayName,
        dateOfPrescription: dayjs().format('YYYY-MM-DD'),
        startDate: null,
        endDate: null,
        prescriptionSource: 'SELF',
        prescriptionFiles: [{ fileName, mimeType: mimeType(fileName), content: file.base64 }],
      },
      uhid,
      appointmentId: appointment.id,
      source: 'PATIENT',
    },
  });
  const { data } = await inTime(upload, 'Uploading a file', FILE_LIMIT);
  const { blobUrl, documentId, hashedDocumentId } = data.uploadMediaDocumentV3?.[0] ?? {};
  if (!blobUrl || !documentId || !hashedDocumentId) throw new Error('The answer holds no document');

  const isPdf = file.fileType === 'pdf';
  const fileType = isPdf ? 'pdf' : 'image';
  const message = codes.document;
  await publish(
    room,
    { message, fileType, fileName, url: blobUrl, documentId, hashedDocumentId },
    'ImageUploaded',
  );
  reportSentMessage(room, isPdf ? 'PDF' : 'Image', message);
}

async function addDocument(room: Room, record: ChosenRecord) {
  const { client, appointment, channel } = room;
  const { uploadedUrl: documentPath, fileName = '' } = record;
  const lumyxFileId = record.lumyxPrescriptionFileId ?? '';
  const { data } = await client.mutate({
    mutation: ADD_CHAT_DOCUMENTS,
    variables: { lumyxFileId, documentPath, appointmentId: appointment.id, fileName, source: 'PATIENT' },
  });
  const answer = data.addChatDocumentV2;
  const url = answer?.blobUrl || documentPath;
  await channel.publish({
    id: appointment.patientId,
    message: codes.document,
    fileType: isPdfName(fileName || url) ? 'pdf' : 'image',
    fileName,
    lumyxId: answer?.lumyxFileId || lumyxFileId,
    url,
    documentId: answer?.documentId ?? undefined,
    hashedDocumentId: answer?.hashedDocumentId ?? undefined,
  });
  reportSentMessage(room, isPdfName(documentPath) ? 'PDF' : 'Image', '');
}

/** Shows a record of the family in the chat: its file, and what it says. */
export async function shareRecord(room: Room, record: ChosenRecord) {
  const file = record.uploadedUrl ? addDocument(room, record) : undefined;
  // The text is sent even when the file cannot be added.
  await file?.catch(() => {});
  if (record.message) await publish(room, { message: record.message, type: 'PHR' }, 'EprescriptionUploaded');
  await file;
}
