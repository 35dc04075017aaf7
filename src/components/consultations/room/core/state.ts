import { isOver } from '../../appointments/changes/model';
import { callCodes, codes, type ChatMessage } from '../protocol';
import type { Maybe } from '@/common/maybe';
import type { CaseSheets, PatientInfo } from './appointment';

/** A record in the chat. Later ones have greater tokens. */
export type Entry = { token: string; record: ChatMessage };

/** How the doctor begins a consultation. */
type DoctorHabits = {
  skipsQuestions: boolean;
  hasJuniors: boolean;
  isDelayExpected: boolean;
  delayMinutes: number;
};

/** The popups in front of the room, of which only one shows at a time. */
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
  /** Tells whether one of the sides wants to move or transfer the appointment. */
  appointmentState?: string;
  /** How far the consultation has come: details, consultation, its end, prescription. It never goes back. */
  step: 0 | 1 | 2 | 3;
  /** Who has started the consultation last: the doctor or a junior doctor. */
  role?: 'DOCTOR' | 'JUNIOR';
  isJuniorAttending: boolean;
  isDoctorInRoom: boolean;
  /** The last count found nobody but the patient. A doctor who ends the consultation may still be in a call. */
  isAlone?: boolean;
  /** The doctor is there, and the patient may join a call. Whether the doctor calls now stands apart. */
  isDoctorOnline: boolean;
  hasSeenDoctor: boolean;
  isJoinedBannerShown: boolean;
  isDoctorTyping: boolean;
  /** The patient is joining a call, or is in one, without having been called. */
  hasPatientJoined: boolean;
  /** The session with which a call is joined, as the back end has given it last. */
  callSession?: { id: string; token: string };
  habits?: DoctorHabits;
  areQuestionsPending: boolean;
  history: 'loading' | 'failed' | 'read';
  /** The doctor is being told that the patient still waits. */
  isReminding: boolean;
  entries: Entry[];
  caseSheets?: CaseSheets;
  /** The appointment's patient, with their hospital id. */
  patientInfo?: PatientInfo;
  /** The back end is being asked whether the appointment can be moved. */
  isCheckingMove?: boolean;
  /** The back end has allowed a move: from then on every record of one in the chat explains it. */
  areMovesExplained?: boolean;
  popup?: RoomPopup;
};

export type RoomEvent =
  | { type: 'heard'; entry: Entry }
  | { type: 'historyRead'; entries: Entry[] }
  | { type: 'participantsCounted'; count: number; isJunior?: boolean }
  /** Sets parts of the state, after an answer, a timer or a press. */
  | { type: 'changed'; to: Partial<Omit<RoomState, 'appointmentId' | 'step' | 'entries'>> };

type Change = Partial<RoomState>;

const gone: Change = {
  isDoctorInRoom: false,
  isDoctorOnline: false,
  isJoinedBannerShown: false,
};

/** A doctor may call again until the consultation is complete, also while writing the prescription. */
export const mayBeCalled = (appointment: { status?: Maybe<string> }) => !isOver(appointment);

/**
 * All appointments with a doctor share the channel, and a call does not say which of them it is for. It is for
 * another when this one is over, and may be when another was started last and has no prescription yet.
 */
export function isCallForUs({ appointmentId, status, entries }: RoomState) {
  const started = entries.findLast(
    ({ record }) => record.message === codes.doctorStarts && record.appointmentId,
  )?.record.appointmentId;
  const isForAnother =
    started && started !== appointmentId && !entries.some(({ record }) => isPrescriptionOf(started, record));
  return mayBeCalled({ status }) && !isForAnother;
}

/** The changes of the state that a record causes besides its entry in the chat, by its code. */
const changes: Record<string, Change | undefined> = {
  [codes.doctorStarts]: { role: 'DOCTOR', isJuniorAttending: false, areQuestionsPending: false },
  [codes.juniorStarts]: { role: 'JUNIOR', isJuniorAttending: true },
  // A junior doctor has ended their part; the doctor is still to come.
  [codes.juniorEnds]: { ...gone, role: undefined, isJuniorAttending: false },
  [codes.doctorEnds]: { ...gone, popup: 'feedback' },
  [codes.completed]: gone,
  [codes.doctorLeaves]: gone,
  [codes.doctorCannotAttend]: { ...gone, popup: 'doctorCannotAttend' },
  [codes.callAbandoned]: { ...gone, popup: 'callAbandoned' },
};

/** Codes that the room acts on without adding them to the chat. The history brings them later. */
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

/** Compares tokens, which are too long for numbers. */
export const isLater = (one: string, other: string) =>
  one.length === other.length ? one > other : one.length > other.length;

/** Both lists in one, each record once, the oldest first. */
function merged(first: Entry[], second: Entry[]) {
  const all = new Map([...first, ...second].map((entry) => [entry.token, entry]));
  return [...all.values()].sort((one, other) => (isLater(one.token, other.token) ? 1 : -1));
}

/** A doctor who calls is there, and stays so when the call ends: the patient may have missed it, or hung up too soon. */
function calling(state: RoomState): Change {
  return isCallForUs(state) && !state.isJuniorAttending ? { isDoctorOnline: true } : {};
}

function hear(state: RoomState, entry: Entry): RoomState {
  const { message = '', isTyping } = entry.record;
  const withEntry = { ...state, entries: merged(state.entries, [entry]) };
  if (!isTyping) return withEntry;
  const isCall = message === callCodes.audioRequest || message === callCodes.videoRequest;
  return { ...(passing.has(message) ? state : withEntry), ...(isCall ? calling(state) : changes[message]) };
}

/** The doctor's side has started the consultation while the patient was away: the last record says who. */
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
      if (event.count === 1) return { ...state, isAlone: true, isDoctorInRoom: false, isDoctorOnline: false };
      return {
        ...state,
        isJuniorAttending: event.isJunior ?? state.isJuniorAttending,
        isAlone: false,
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
  // Old messages may still announce a doctor who has nothing more to talk about.
  const isAwaited = mayBeCalled(next) && next.status !== 'PRESCRIPTION_PENDING';
  return { ...next, isDoctorOnline: next.isDoctorOnline && isAwaited, step: stepOf(next) };
}

export const recordsOf = ({ entries }: RoomState) => entries.map(({ record }) => record);

export const holds = (state: RoomState, ...wanted: string[]) =>
  state.entries.some(({ record }) => wanted.includes(record.message ?? ''));
