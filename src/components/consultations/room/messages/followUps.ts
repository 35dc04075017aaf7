import { isPrescriptionOf } from '../core/state';
import type { RoomAppointment } from '../core/appointment';
import { codes, type ChatMessage } from '../protocol';

type Records = readonly ChatMessage[];

/** The records since the first prescription of this appointment; undefined without a prescription. */
function sincePrescription({ id, doctorInfo }: RoomAppointment, records: Records) {
  const isOurs = (record: ChatMessage) => record.id === doctorInfo.id && isPrescriptionOf(id, record);
  const start = records.findIndex(isOurs);
  return start < 0 ? undefined : records.slice(start + 1);
}

const areRules = ({ message }: ChatMessage) => message === codes.followUpRules;

/** Whether the patient does not know yet how to reach the doctor after the consultation. */
export function needsFollowUpNotice(appointment: RoomAppointment, records: Records) {
  const since = sincePrescription(appointment, records);
  return since !== undefined && !since.some(areRules);
}

/** How many texts the patient may still send before the doctor answers; shared files do not count. */
export function countFollowUpMessagesLeft(appointment: RoomAppointment, records: Records, limit: number) {
  const since = sincePrescription(appointment, records);
  if (!since?.some(areRules)) return limit;
  const isAnswer = ({ id, automatedText }: ChatMessage) => id === appointment.doctorInfo.id && !automatedText;
  const sent = since
    .slice(since.findLastIndex(isAnswer) + 1)
    .filter(({ id, message }) => id === appointment.patientId && message !== codes.document);
  return Math.max(0, limit - sent.length);
}

/** Whether the newest word is the doctor's answer to a query after the consultation. */
export function isAnswered({ doctorInfo }: RoomAppointment, records: Records) {
  const isDoctors = ({ id }: ChatMessage) => id === doctorInfo.id;
  const newest = records.at(-1);
  const own: (string | undefined)[] = [codes.prescription, codes.followUpRules];
  return (
    records.some((record) => isDoctors(record) && record.message === codes.prescription) &&
    newest !== undefined &&
    isDoctors(newest) &&
    newest.sentBy === 'DOCTOR' &&
    !own.includes(newest.message)
  );
}
