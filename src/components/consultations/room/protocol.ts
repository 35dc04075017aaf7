import { AppConfig } from '@/config/AppConfig';
import { instantRead } from '@/helpers/dates';

type Maybe<Value> = Value | null | undefined;

/** The doctor and the time that go with a transfer, another time or a prescription. */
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

/** What patient and doctor send each other. Any field may be missing, whatever the code. */
export type ChatMessage = {
  /** A text, or one of the codes below. */
  message?: string;
  /** The words of an automated note; for some kinds the code, while `message` holds the words. */
  automatedText?: string | string[];
  /** Who sent it: the patient, or whoever else. */
  id?: string;
  /** Set on what the room acts on as soon as it arrives. */
  isTyping?: boolean;
  messageDate?: string;
  appointmentId?: string;
  sentBy?: string;
  transferInfo?: TransferInfo;
  /** Of a call, as "mm : ss"; NO_CALL when nobody answered. */
  duration?: string;
  fileType?: string;
  fileName?: string;
  url?: string;
  documentId?: string;
  hashedDocumentId?: string;
  /** The record platform's name of a file, under which it gives fresh addresses. */
  lumyxId?: string;
  type?: 'PHR';
  platform?: 'mobile';
  isVisible?: boolean;
  cardType?: 'patient';
  /** Telephone numbers by whose they are. */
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
} as const;

/** A call is asked for, taken, changed and ended with these. */
export const callCodes = {
  audioRequest: '^^callme`audio^^',
  videoRequest: '^^callme`video^^',
  accept: '^^callme`accept^^',
  stop: '^^callme`stop^^',
  toAudio: '^^convert`audio^^',
  toVideo: '^^convert`video^^',
} as const;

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
]);
const drawn: ReadonlySet<string> = new Set(Object.values(codes).filter((code) => !silent.has(code)));

/** Whether a record leaves a trace in the chat. Codes that nobody here knows do not. */
export function isDrawn({ message, automatedText, isVisible }: ChatMessage) {
  if (typeof message !== 'string' || !message || silent.has(message)) return false;
  if (message.startsWith('^^#') && !drawn.has(message)) return false;
  if (automatedText === codes.steps && message === 'welcome') return false;
  return automatedText !== codes.assessment || isVisible === true;
}

/** Midnight here on a day that is written as "DD/MM/YYYY". */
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
