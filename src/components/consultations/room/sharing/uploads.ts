import dayjs from 'dayjs';
import { FILE_LIMIT, inTime } from '@/common/inTime';
import { AppRoutes } from '@/common/routes';
import { onSignOut } from '@/common/session';
import type { ChosenRecord } from '@/components/shared/prescriptions/records/types';
import { fileNameOf, type PickedFile } from '@/components/shared/prescriptions/upload/pick';
import { ADD_CHAT_DOCUMENTS } from '@/graphql/documents/consultations/consultRoom';
import { UPLOAD_MEDIA_DOCUMENT_V2 } from '@/graphql/documents/records/writing';
import { CleverTapEventName } from '@/helpers/analytics/names';
import { mimeType } from '@/helpers/mimeType';
import { CommonLogEvent } from '@/platform/logging';
import { recordsOf } from '../core/state';
import type { Room } from '../core/types';
import { postUploadEvent, reportSentMessage } from '../events/senders';
import { beforeSending } from '../messages/afterSent';
import { codes, type ChatMessage } from '../protocol';

export const isPdfName = (name: string | null | undefined) => /\.pdf$/i.test(name ?? '');

/**
 * What has got through of files and records whose sharing has failed in part, by appointment and content. The next try
 * goes on from there.
 */
const begun = new Map<string, unknown>();
onSignOut(() => begun.clear());

async function once<Result>(key: string, step: () => Promise<Result>) {
  if (!begun.has(key)) begun.set(key, await step());
  return begun.get(key) as Result;
}

function finish(...keys: string[]) {
  for (const key of keys) begun.delete(key);
}

/** Puts a file or a record that the patient has shared into the chat. */
async function publish(room: Room, record: ChatMessage, notice?: string) {
  const afterPatientMessageSent = beforeSending(room);
  await room.channel.publish({ id: room.appointment.patientId, ...record });
  if (notice) afterPatientMessageSent(notice);
}

/** Shows a stored file in the chat, unless it is there: an earlier try may have arrived after all. */
async function showDocument(room: Room, document: ChatMessage, isFirstTry: boolean, notice?: string) {
  const { documentId } = document;
  const isShown = recordsOf(room.latest()).some((record) => record.documentId === documentId);
  if (isFirstTry || !documentId || !isShown)
    await publish(room, { message: codes.document, ...document }, notice);
}

/** Tells of files on their way to the doctor, also of one that is sent again. */
export function reportUpload(room: Room, source?: string) {
  void CommonLogEvent(AppRoutes.ChatRoom, 'Upload document');
  postUploadEvent(room, CleverTapEventName.CONSULT_REPORT_UPLOAD_IN_CHATROOM, source);
}

/** How often failed uploads are still sent again by themselves, until the application starts anew. */
let retries = 15;

async function patiently<Result>(room: Room, send: () => Promise<Result>): Promise<Result> {
  try {
    return await send();
  } catch (error) {
    room.report('uploadMediaDocumentV3', error);
    if (!retries) throw error;
    retries -= 1;
    reportUpload(room);
    return patiently(room, send);
  }
}

async function store(room: Room, file: PickedFile, uhid: string) {
  const { client, appointment } = room;
  const fileName = fileNameOf(file);
  const upload = () =>
    client.mutate({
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
  const { data } = await patiently(room, () => inTime(upload(), 'Uploading a file', FILE_LIMIT));
  const { blobUrl: url, documentId, hashedDocumentId } = data.uploadMediaDocumentV3?.[0] ?? {};
  if (!url || !documentId || !hashedDocumentId) {
    void CommonLogEvent('ChatRoom_callUploadMediaDocumentApiV2_Failed', data);
    throw new Error('The answer holds no document');
  }
  return { fileName, url, documentId, hashedDocumentId };
}

/** Stores a file with the appointment, once, and then shows it in the chat. */
export async function uploadMediaDocument(room: Room, file: PickedFile, uhid: string) {
  const key = `${room.appointment.id} ${file.base64}`;
  const isFirstTry = !begun.has(key);
  const stored = await once(key, () => store(room, file, uhid));
  const isPdf = file.fileType === 'pdf';
  await showDocument(room, { ...stored, fileType: isPdf ? 'pdf' : 'image' }, isFirstTry, 'ImageUploaded');
  finish(key);
  reportSentMessage(room, isPdf ? 'PDF' : 'Image', codes.document);
}

async function addDocument(room: Room, record: ChosenRecord, key: string) {
  const { client, appointment } = room;
  const { uploadedUrl: documentPath, fileName = '' } = record;
  const lumyxFileId = record.lumyxPrescriptionFileId ?? '';
  const isFirstTry = !begun.has(key);
  const answer = await once(key, async () => {
    try {
      const { data } = await client.mutate({
        mutation: ADD_CHAT_DOCUMENTS,
        variables: { lumyxFileId, documentPath, appointmentId: appointment.id, fileName, source: 'PATIENT' },
      });
      return data.addChatDocumentV2;
    } catch (error) {
      room.report('addChatDocumentV2', error);
      throw error;
    }
  });
  const url = answer?.blobUrl || documentPath;
  const document: ChatMessage = {
    fileType: isPdfName(fileName || url) ? 'pdf' : 'image',
    fileName,
    lumyxId: answer?.lumyxFileId || lumyxFileId,
    url,
    documentId: answer?.documentId ?? undefined,
    hashedDocumentId: answer?.hashedDocumentId ?? undefined,
  };
  await showDocument(room, document, isFirstTry);
  reportSentMessage(room, isPdfName(documentPath) ? 'PDF' : 'Image', '');
}

/** Shares a record of the family in the chat: its file, and what it says. */
export async function shareRecord(room: Room, record: ChosenRecord) {
  void CommonLogEvent('ChatRoom_ADD_CHAT_DOCUMENTSt', record.id);
  const key = `${room.appointment.id} ${record.id}`;
  const file = record.uploadedUrl ? addDocument(room, record, `${key} file`) : undefined;
  // The text is sent even when the file cannot be added.
  await file?.catch(() => {});
  const { message } = record;
  if (message)
    await once(`${key} text`, () => publish(room, { message, type: 'PHR' }, 'EprescriptionUploaded'));
  await file;
  finish(`${key} file`, `${key} text`);
}
