import { createListeners } from '@/common/listeners';
import { keepLatest, latestOf, onChange } from '../../appointments/latestAppointments';
import { hearOfCall, requests } from '../incoming/doctorCalls';
import { codes, isCallEnd, type ChatMessage } from '../protocol';
import { isCallForUs, reduceRoom, type Entry, type RoomEvent, type RoomState } from './state';
import type { RoomEntry } from './types';
import type { RoomAppointment } from './appointment';

/** Milliseconds by which the end of a call is delayed in the chat, until the call has closed. */
const CALL_CLOSES = 2_000;

const timeAndStatusOf = ({ appointmentDateTime, appointmentState, status }: RoomAppointment) => ({
  appointmentDateTime,
  appointmentState: appointmentState ?? undefined,
  status: status ?? '',
});

const opening = ({ data }: RoomEntry): RoomState => ({
  appointmentId: data.id,
  ...timeAndStatusOf(latestOf(data)),
  step: 0,
  isJuniorAttending: false,
  isDoctorInRoom: false,
  isDoctorOnline: false,
  hasSeenDoctor: false,
  isJoinedBannerShown: false,
  isDoctorTyping: false,
  hasPatientJoined: false,
  areQuestionsPending: false,
  history: 'loading',
  isReminding: false,
  entries: [],
  caseSheets: data.caseSheet ?? undefined,
  patientInfo: data.patientInfo ?? undefined,
});

/** The state of one open room. Timers and answers read it by `latest`. */
export function createRoomStore(entry: RoomEntry) {
  const { data } = entry;
  let state = reduceRoom(opening(entry), { type: 'changed', to: {} });
  let isOpen = true;
  const listeners = createListeners();
  const hearers = createListeners<[record: ChatMessage]>();

  /** Changes the state, unless the room has been closed. */
  function send(event: RoomEvent) {
    if (!isOpen) return;
    state = reduceRoom(state, event);
    listeners.tell();
  }

  return {
    latest: () => state,
    send,
    /** Takes a record that has just come over the channel. */
    hear(entry: Entry) {
      if (!isOpen) return;
      if (!requests[entry.record.message ?? ''] || isCallForUs(state)) hearOfCall(data, entry);
      const isDelayed = entry.record.isTyping && isCallEnd(entry.record);
      if (isDelayed) setTimeout(() => send({ type: 'heard', entry }), CALL_CLOSES);
      else send({ type: 'heard', entry });
      if (entry.record.isTyping && entry.record.message === codes.completed)
        keepLatest({ id: state.appointmentId, status: 'COMPLETED' });
      hearers.tell(entry.record);
    },
    onHeard: hearers.add,
    subscribe: listeners.add,
    open() {
      isOpen = true;
      const stop = onChange(data, (now) => send({ type: 'changed', to: timeAndStatusOf(now) }));
      return () => {
        isOpen = false;
        stop();
      };
    },
  };
}
