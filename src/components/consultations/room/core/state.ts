import { callCodes, codes, type ChatMessage } from '../protocol';
import type { CaseSheets, PatientInfo } from './appointment';

/** A record in the chat. Later ones have greater tokens. */
export type Entry = { token: string; record: ChatMessage };

/** What the doctor wants before a consultation. */
type DoctorHabits = {
  skipsQuestions: boolean;
  hasJuniors: boolean;
  isDelayExpected: boolean;
  delayMinutes: number;
};

/** What stands before the room; one at a time. */
export type RoomPopup =
  | 'manage'
  | 'questions'
  | 'recordNudge'
  | 'attach'
  | 'records'
  | 'feedback'
  | 'doctorCannotAttend'
  | 'callAbandoned'
  | 'slotUnavailable'
  | 'transferFailed'
  | 'unsupportedFormat';

export type RoomState = {
  appointmentId: string;
  appointmentDateTime: string;
  status: string;
  /** Whether one of the sides wants to move or transfer it. */
  appointmentState?: string;
  /** How far the consultation has come: details, consultation, its end, prescription. It never goes back. */
  step: 0 | 1 | 2 | 3;
  /** Who of the doctor's side has started last. */
  role?: 'DOCTOR' | 'JUNIOR';
  isJuniorAttending: boolean;
  isDoctorInRoom: boolean;
  /** The doctor waits for the patient to join a call. */
  isDoctorOnline: boolean;
  hasSeenDoctor: boolean;
  isJoinedBannerShown: boolean;
  isDoctorTyping: boolean;
  /** The doctor has asked for a call of this kind. */
  callRequest?: 'AUDIO' | 'VIDEO';
  /** The patient is on the way into a call, or in it, without having been called. */
  hasPatientJoined: boolean;
  /** With what a call is joined: the last answer counts. */
  callSession?: { id: string; token: string };
  habits?: DoctorHabits;
  areQuestionsPending: boolean;
  history: 'loading' | 'failed' | 'read';
  entries: Entry[];
  caseSheets?: CaseSheets;
  /** The appointment's patient, with the hospital's number. */
  patientInfo?: PatientInfo;
  /** The record in the chat under which the move of the appointment is explained. */
  explainedMove?: string;
  popup?: RoomPopup;
};

export type RoomEvent =
  | { type: 'heard'; entry: Entry }
  | { type: 'historyRead'; entries: Entry[] }
  | { type: 'participantsCounted'; count: number; isJunior?: boolean }
  /** A simple answer, timer or press. */
  | { type: 'changed'; to: Partial<Omit<RoomState, 'appointmentId' | 'step' | 'entries'>> };

type Change = Partial<RoomState>;

const gone: Change = {
  isDoctorInRoom: false,
  isDoctorOnline: false,
  isJoinedBannerShown: false,
  callRequest: undefined,
};

/**
 * All appointments with a doctor share the channel, and a call does not say which of them it is for. It is for
 * another when this one is over, and may be when another was started last.
 */
export function isCallForUs({ appointmentId, status, entries }: RoomState) {
  const started = entries.findLast(
    ({ record }) => record.message === codes.doctorStarts && record.appointmentId,
  )?.record.appointmentId;
  return status !== 'COMPLETED' && (!started || started === appointmentId);
}

/** The doctor waits in a call for the patient of this appointment. */
export const isCalling = ({ callRequest, isDoctorOnline }: RoomState) =>
  Boolean(callRequest) && isDoctorOnline;

const askedFor =
  (callRequest: 'AUDIO' | 'VIDEO') =>
  (state: RoomState): Change =>
    state.hasPatientJoined
      ? {}
      : {
          callRequest,
          isDoctorOnline: state.isDoctorOnline || (isCallForUs(state) && !state.isJuniorAttending),
        };

/** What a record that the room acts on changes besides the chat. */
const changes: Record<string, Change | ((state: RoomState) => Change)> = {
  [codes.doctorStarts]: { role: 'DOCTOR', isJuniorAttending: false, areQuestionsPending: false },
  [codes.juniorStarts]: { role: 'JUNIOR', isJuniorAttending: true },
  // The doctor has still to come.
  [codes.juniorEnds]: { ...gone, role: undefined, isJuniorAttending: false, hasSeenDoctor: false },
  [codes.doctorEnds]: { ...gone, popup: 'feedback' },
  [codes.completed]: gone,
  [codes.doctorLeaves]: gone,
  [codes.doctorCannotAttend]: { ...gone, popup: 'doctorCannotAttend' },
  [codes.callAbandoned]: { ...gone, popup: 'callAbandoned' },
  [callCodes.stop]: { callRequest: undefined },
  [callCodes.audioRequest]: askedFor('AUDIO'),
  [callCodes.videoRequest]: askedFor('VIDEO'),
};

/** Acted on, and then forgotten until the room is opened again. */
const passing: ReadonlySet<string | undefined> = new Set([
  codes.doctorEnds,
  codes.completed,
  codes.doctorLeaves,
  codes.doctorCannotAttend,
  codes.callAbandoned,
  callCodes.audioRequest,
  callCodes.videoRequest,
  callCodes.stop,
  callCodes.toAudio,
  callCodes.toVideo,
]);

/** Tokens are long numbers. */
const isLater = (one: string, other: string) =>
  one.length === other.length ? one > other : one.length > other.length;

/** Both lists in one, each record once, the oldest first. */
export function merged(first: Entry[], second: Entry[]) {
  const all = new Map([...first, ...second].map((entry) => [entry.token, entry]));
  return [...all.values()].sort((one, other) => (isLater(one.token, other.token) ? 1 : -1));
}

function hear(state: RoomState, entry: Entry): RoomState {
  const { message = '', isTyping } = entry.record;
  const withEntry = { ...state, entries: merged(state.entries, [entry]) };
  if (!isTyping) return withEntry;
  const change = changes[message];
  const changed = typeof change === 'function' ? change(state) : change;
  return { ...(passing.has(message) ? state : withEntry), ...changed };
}

/** Somebody has begun while the patient was not here, and nothing has been said since. */
function whoStarted({ appointmentId }: RoomState, last?: ChatMessage): Change {
  if (last?.appointmentId && last.appointmentId !== appointmentId) return {};
  if (last?.message === codes.doctorStarts) return { role: 'DOCTOR', isJuniorAttending: false };
  if (last?.message === codes.juniorStarts) return { role: 'JUNIOR', isJuniorAttending: true };
  return {};
}

function apply(state: RoomState, event: RoomEvent): RoomState {
  switch (event.type) {
    case 'heard':
      return hear(state, event.entry);
    case 'historyRead':
      return {
        ...state,
        ...whoStarted(state, event.entries.at(-1)?.record),
        history: 'read',
        entries: merged(state.entries, event.entries),
      };
    case 'participantsCounted':
      if (event.count < 1) return state;
      if (event.count === 1) return { ...state, isDoctorInRoom: false };
      return {
        ...state,
        isJuniorAttending: event.isJunior ?? state.isJuniorAttending,
        isDoctorInRoom: true,
        isDoctorOnline: true,
        hasSeenDoctor: true,
        isJoinedBannerShown: true,
      };
    case 'changed':
      return { ...state, ...event.to };
  }
}

export const isPrescriptionOf = (appointmentId: string, { message, transferInfo }: ChatMessage) =>
  message === codes.prescription && transferInfo?.appointmentId === appointmentId;

function stepOf(state: RoomState): RoomState['step'] {
  const { appointmentId, entries, status } = state;
  if (state.step === 3 || entries.some(({ record }) => isPrescriptionOf(appointmentId, record))) return 3;
  if ((state.isDoctorInRoom && !state.isJuniorAttending) || status === 'IN_PROGRESS') return 1;
  return status === 'PRESCRIPTION_PENDING' ? 2 : state.step;
}

/** The consult room is moved by what comes over its channel, by answers, timers and presses. */
export function reduceRoom(state: RoomState, event: RoomEvent): RoomState {
  const next = apply(state, event);
  return { ...next, step: stepOf(next) };
}

export const recordsOf = ({ entries }: RoomState) => entries.map(({ record }) => record);

export const holds = (state: RoomState, ...wanted: string[]) =>
  state.entries.some(({ record }) => wanted.includes(record.message ?? ''));
