import type { Maybe } from '@/common/maybe';
import { AppConfig } from '@/config/AppConfig';
import { instantRead } from '@/helpers/dates';

/** The doctor and the time in a record about a transfer, a move or a prescription. */
export type TransferInfo = {
  appointmentId?: string;
  doctorId?: string;
  doctorInfo?: Maybe<{ id?: Maybe<string>; displayName?: Maybe<string> }>;
  doctorName?: string;
  specilty?: string;
  specialtyId?: string;
  experience?: string | number;
  photoUrl?: string;
  transferDateTime?: string;
  transferId?: string;
  pdfUrl?: string;
};

/** A record that patient and doctor send each other. Any member may be missing, whatever the code. */
export type ChatMessage = {
  /** A text, or one of the codes below. */
  message?: string;
  /** The text of an automated note. For some kinds it is the other way round: the code here, the text in `message`. */
  automatedText?: string | string[];
  /** The id of the sender: the patient or the doctor. */
  id?: string;
  /** Set on records that the room acts on as soon as they arrive. */
  isTyping?: boolean;
  messageDate?: string;
  appointmentId?: string;
  sentBy?: string;
  transferInfo?: TransferInfo;
  /** The duration of a call as "mm : ss"; NO_CALL when nobody answered. */
  duration?: string;
  fileType?: string;
  fileName?: string;
  url?: string;
  documentId?: string;
  hashedDocumentId?: string;
  /** The file's id on the record platform, which gives fresh addresses for it. */
  lumyxId?: string;
  type?: 'PHR';
  platform?: 'mobile';
  isVisible?: boolean;
  cardType?: 'patient';
  /** Telephone numbers in the text, under the names of their owners. */
  metaData?: Record<string, string>;
  exotelNumber?: string;
};

export const codes = {
  doctorStarts: '^^#startconsult',
  doctorEnds: '^^#stopconsult',
  juniorStarts: '^^#startconsultJr',
  juniorEnds: '^^#stopconsultJr',
  completed: '^^#appointmentComplete',
  doctorLeaves: '^^#leaveChatRoom',
  doctorCannotAttend: '^^#cancelConsultInitiated',
  callAbandoned: '^^#callAbandonment',
  transfer: '^^#transferconsult',
  anotherTime: '^^#rescheduleconsult',
  prescription: '^^#followupconsult',
  meetingElsewhere: '^^#externalMeetingLink',
  telephoneCall: '^^#exotelCall',
  delay: '^^#DelayReminder',
  autoResponse: '^^#doctorAutoResponse',
  firstMessage: '^^#firstMessage',
  secondMessage: '^^#secondMessage',
  askLanguage: '^^#languageQue',
  juniorThanks: '^^#jdThankyou',
  moveOrCancel: '^^#RescheduleOrCancelAppointment',
  steps: '^^#PatientConsultStarted',
  willConnect: '^^#DoctorWillConnectShortly',
  startsInFifteen: '^^#appointmentStartsInFifteenMin',
  startsInTen: '^^#appointmentStartsInTenMin',
  header: '^^#sectionHeader',
  followUpRules: '^^#followUpChatGuideLines',
  document: '^^#DocumentUpload',
  assessment: '^^#JdInfoMsg',
  vitalsDone: '^^#vitalsCompletedByPatient',
  patientJoined: '^^#patientJoinedMeetingRoom',
  patientRejected: '^^#PATIENT_REJECTED_CALL',
} as const;

/** The codes with which a call is requested, answered, changed and ended. */
export const callCodes = {
  audioRequest: '^^callme`audio^^',
  videoRequest: '^^callme`video^^',
  accept: '^^callme`accept^^',
  stop: '^^callme`stop^^',
  toAudio: '^^convert`audio^^',
  toVideo: '^^convert`video^^',
} as const;

/** Codes by which the doctor's side leaves the consultation for good: nobody waits for an answer to a call any more. */
export const consultationEnds: readonly string[] = [
  codes.juniorEnds,
  codes.doctorEnds,
  codes.completed,
  codes.callAbandoned,
  codes.doctorCannotAttend,
];

export const AUDIO_ENDED = 'Audio call ended';
export const VIDEO_ENDED = 'Video call ended';
export const NO_CALL = '00 : 00';

export const isCallEnd = ({ message }: ChatMessage) => message === AUDIO_ENDED || message === VIDEO_ENDED;

export const signals = { patientTypes: 'patient_typing_on', doctorTypes: 'doctor_typing_on' } as const;

const silent: ReadonlySet<string> = new Set([
  ...Object.values(callCodes),
  codes.doctorEnds,
  codes.doctorLeaves,
  codes.doctorCannotAttend,
  codes.callAbandoned,
  codes.delay,
  codes.assessment,
  codes.vitalsDone,
  codes.patientJoined,
  codes.patientRejected,
]);
const drawn: ReadonlySet<string> = new Set(Object.values(codes).filter((code) => !silent.has(code)));

/** Whether a record shows in the chat. Unknown codes do not. */
export function isDrawn({ message, automatedText, isVisible }: ChatMessage) {
  if (typeof message !== 'string' || !message || silent.has(message)) return false;
  if (message.startsWith('^^#') && !drawn.has(message)) return false;
  if (automatedText === codes.steps && message === 'welcome') return false;
  return automatedText !== codes.assessment || isVisible === true;
}

/** The moment at which a day, written as "DD/MM/YYYY", begins here. */
function launchOf(day: string) {
  const [date = NaN, month = NaN, year = NaN] = day.split('/').map(Number);
  return new Date(year, month - 1, date).getTime();
}

/** All consultations of a patient with a doctor share a channel; those of long ago have one each. */
export function channelName(appointment: {
  id: string;
  patientId: string;
  appointmentDateTime: string;
  doctorInfo?: Maybe<{ id?: Maybe<string> }>;
}) {
  const { id, patientId, appointmentDateTime, doctorInfo } = appointment;
  const isOld = launchOf(AppConfig.Configuration.LONG_CHAT_LAUNCH_DATE) > instantRead(appointmentDateTime);
  return isOld ? id : `${patientId}-${doctorInfo?.id}`;
}

/** The identities of a doctor's team on a channel. */
export const isJunior = (identity: string) => identity === 'JUNIOR' || identity.includes('JUNIOR_');
