/*
 * Sends what happens in the room to analytics, and messages written after a consultation to the
 * doctor as well. Most functions only pair an event with the attribute set that fits it. A sent
 * message goes further: the room's latest status picks its event and decides whether the back end
 * must notify the doctor.
 */
import { POST_WEB_ENGAGE } from '@/graphql/documents/consultations/consultRoom';
import { CleverTapEventName, type CleverTapEvent } from '@/helpers/analytics/names';
import { postCleverTapEvent } from '@/helpers/analytics/senders';
import { CommonBugFender } from '@/platform/logging';
import type { Room } from '../core/types';
import {
  callKitSet,
  callSet,
  chatSet,
  consultSet,
  uploadSet,
  type ChatFormat,
  type Subject,
} from './attributes';

/** Sends an event about the consultation; `more` holds the attributes that only some events have. */
export const postConsultRoomEvent = (subject: Subject, event: CleverTapEvent, more: object = {}) =>
  postCleverTapEvent(event, { ...consultSet(subject), ...more });

export const postUploadEvent = (subject: Subject, event: CleverTapEvent, source?: string) =>
  postCleverTapEvent(event, uploadSet(subject, source));

export const postCallEvent = (subject: Subject, event: CleverTapEvent, mode: 'Audio' | 'Video') =>
  postCleverTapEvent(event, callSet(subject, mode));

/**
 * Also undefined, since the call SDK's events may come without data. JSON.stringify then gives
 * undefined for the data, and the reason becomes ''.
 */
type KitEvent = { reason?: string } | undefined;

/**
 * These events all go out under one name; the label tells them apart.
 */
export const postCallSdkEvent = (subject: Subject, label: string, event: KitEvent) =>
  postCleverTapEvent(CleverTapEventName.OPENTOK_EVENT_RECEIVED, {
    ...callKitSet(subject),
    'Event Name': label,
    'Event Data': JSON.stringify(event),
    reason: event?.reason ?? '',
  });

export const postCallSdkError = (subject: Subject, label: string, error: KitEvent) =>
  postCleverTapEvent(CleverTapEventName.OPENTOK_ERROR_RECEIVED, {
    ...callKitSet(subject),
    'Error Name': label,
    'Error Data': JSON.stringify(error),
    reason: error?.reason ?? '',
  });

/** Notifies the doctor of a message outside of the room, which they no longer look at after the consultation. */
async function sendConsultEventToDoctor(room: Room, chatFormat: ChatFormat, message: string) {
  const { client, appointment, tell } = room;
  // A missing displayId must become '' before String turns it into text, or the doctor's notice
  // would carry 'null' or 'undefined'.
  const { displayId, doctorInfo: doctor } = appointment;
  try {
    await client.mutate({
      mutation: POST_WEB_ENGAGE,
      variables: {
        doctorConsultEventInput: {
          mobileNumber: doctor.mobileNumber ?? '',
          eventName: 'CONSULT_PATIENT_SENT_MESSAGE',
          consultID: appointment.id,
          displayId: String(displayId ?? ''),
          consultMode: 'ONLINE',
          doctorFullName: doctor.displayName ?? '',
          message,
          chatFormat,
          source: 'APP',
        },
      },
    });
  } catch (error) {
    // The error ends here, because the caller does not wait for the result. The notice is not sent
    // again.
    tell('postConsultEventToDoctor', error);
    void CommonBugFender('postConsultEventToDoctor', error);
  }
}

/** The patient has written or shared something. */
export function reportSentMessage(room: Room, format: ChatFormat, text: string) {
  // Read from the store, since room.state is from the render that made this room object and may
  // not yet know that the consultation has ended.
  const isAfter = room.latest().status === 'COMPLETED';
  if (isAfter) void sendConsultEventToDoctor(room, format, text);
  const event = isAfter
    ? CleverTapEventName.PATIENT_SENT_CHAT_MESSAGE_POST_CONSULT
    : CleverTapEventName.CHAT_WITH_DOCTOR;
  postCleverTapEvent(event, chatSet(room, format));
}
