import { vonageToast } from '@/config/strings/consultRoom';
import type { Call, CameraPosition } from '@/platform/calls';
import type { CallNews, KitEvent } from './kitEvents';
import type { Joining, Reports } from './report';

/** A session that the patient has joined. */
export type Line = { call: Call; joining: Joining; reports: Reports };

export type CallState = {
  /** "lost": the session is gone, and the room tries to join it again. */
  stage: 'none' | 'joining' | 'open' | 'lost' | 'ending';
  line?: Line;
  isAudio: boolean;
  isMinimised: boolean;
  /** True until the connection is back, or a new one has replaced it. */
  isReconnecting: boolean;
  /** How often the room has tried to join again. */
  tries: number;
  cameraPosition: CameraPosition;
  isCameraOn: boolean;
  isMicOn: boolean;
  /** When the patient's own stream began. */
  startedAt?: number;
  isDoctorConnected: boolean;
  hasDoctorAudio: boolean;
  hasDoctorVideo: boolean;
  /** The call goes on without pictures, since the network is too slow for them. */
  isSoundOnly: boolean;
  /** The call has begun, so the back end is told regularly that it goes on. */
  isConfirmed: boolean;
  /** A text about the connection, which shows for `time` milliseconds, or until the next one. */
  news?: { text: string; time?: number };
  /** A notice that stays until it is closed, even after the call. */
  notice?: string;
};

export const noCall: CallState = {
  stage: 'none',
  line: undefined,
  isAudio: false,
  isMinimised: false,
  isReconnecting: false,
  tries: 0,
  cameraPosition: 'front',
  isCameraOn: true,
  isMicOn: true,
  startedAt: undefined,
  isDoctorConnected: false,
  hasDoctorAudio: true,
  hasDoctorVideo: true,
  isSoundOnly: false,
  isConfirmed: false,
  news: undefined,
  notice: undefined,
};

type Change = Partial<CallState>;

const back: Change = { isReconnecting: false, tries: 0, news: undefined, notice: undefined };

/** How each event of the session, the patient's stream or the doctor's changes the state of the call. */
const changes: { [Name in KitEvent]?: Change | ((event: CallNews, state: CallState) => Change) } = {
  'session.kitError': { notice: vonageToast.wentWrong },
  'session.connectionCreated': (_, { notice }) => ({
    ...back,
    // The patient's own stream may fail before the session stands.
    notice: notice === vonageToast.wentWrong ? notice : undefined,
  }),
  'session.sessionReconnecting': {
    isReconnecting: true,
    news: { text: 'Reconnecting Call...' },
    notice: vonageToast.reconnect,
  },
  'session.sessionReconnected': {
    ...back,
    isDoctorConnected: true,
    news: { text: 'Reconnected', time: 2_000 },
  },
  'session.sessionDisconnected': { isConfirmed: false },
  'session.streamPropertyChanged': ({ hasAudio, hasVideo }) => ({
    hasDoctorAudio: hasAudio,
    hasDoctorVideo: hasVideo,
    ...(hasVideo && { isSoundOnly: false }),
  }),
  'publisher.streamCreated': () => ({ startedAt: Date.now(), isConfirmed: true }),
  'publisher.streamDestroyed': { isConfirmed: false },
  'publisher.error': { notice: vonageToast.wentWrong },
  'subscriber.connected': {
    isDoctorConnected: true,
    isConfirmed: true,
    news: { text: 'Call Connected', time: 3_000 },
    notice: undefined,
  },
  'subscriber.disconnected': { isDoctorConnected: false, isConfirmed: false },
  'subscriber.error': { notice: vonageToast.wentWrong },
  'subscriber.videoDisabled': ({ reason }) =>
    reason === 'quality' ? { isSoundOnly: true, notice: vonageToast.audioFallback } : {},
  'subscriber.videoEnabled': ({ reason }) => ({
    isSoundOnly: false,
    ...(reason === 'quality' && { notice: undefined }),
  }),
  'subscriber.videoDisableWarning': { news: { text: vonageToast.fallbackWarning } },
  'subscriber.videoDisableWarningLifted': { isSoundOnly: false, news: undefined },
};

export function changeBy(name: KitEvent, event: CallNews, state: CallState): Change {
  const change = changes[name];
  return typeof change === 'function' ? change(event, state) : (change ?? {});
}

/** Whether there is a call, in front of the chat or behind it. */
export const isUp = ({ stage }: CallState) => stage === 'open' || stage === 'lost' || stage === 'ending';
