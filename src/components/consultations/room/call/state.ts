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
  /** Until the connection is back, or another has taken its place. */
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
  /** The network is too bad for pictures. */
  isSoundOnly: boolean;
  /** The back end hears now and then that the call goes on. */
  isConfirmed: boolean;
  /** A word on the connection, for a while where a time is given. */
  news?: { text: string; time?: number };
  /** Stays until it is closed, also when the call is over. */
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

/** The network is no trouble any more; other trouble may be. */
const calmed = ({ notice }: CallState): Change =>
  notice === vonageToast.withoutOwnMedia ? {} : { notice: undefined };

const back = (_: CallNews, state: CallState): Change => ({
  isReconnecting: false,
  tries: 0,
  news: undefined,
  ...calmed(state),
});

/** What news of the session, the patient's stream or the doctor's change in what the patient sees. */
const changes: { [Name in KitEvent]?: Change | ((event: CallNews, state: CallState) => Change) } = {
  'session.connectionCreated': back,
  'session.sessionReconnecting': {
    isReconnecting: true,
    news: { text: 'Reconnecting Call...' },
    notice: vonageToast.reconnect,
  },
  'session.sessionReconnected': (event, state) => ({
    ...back(event, state),
    isDoctorConnected: true,
    news: { text: 'Reconnected', time: 2_000 },
  }),
  'session.streamPropertyChanged': ({ hasAudio, hasVideo }) => ({
    hasDoctorAudio: hasAudio,
    hasDoctorVideo: hasVideo,
    ...(hasVideo && { isSoundOnly: false }),
  }),
  'publisher.streamCreated': () => ({ startedAt: Date.now(), isConfirmed: true }),
  'publisher.streamDestroyed': { isConfirmed: false },
  'publisher.error': { notice: vonageToast.withoutOwnMedia },
  'subscriber.connected': (_, state) => ({
    isDoctorConnected: true,
    isConfirmed: true,
    news: { text: 'Call Connected', time: 3_000 },
    ...calmed(state),
  }),
  'subscriber.disconnected': { isDoctorConnected: false, isConfirmed: false },
  'subscriber.error': { notice: vonageToast.wentWrong },
  'subscriber.videoDisabled': ({ reason }) =>
    reason === 'quality' ? { isSoundOnly: true, notice: vonageToast.audioFallback } : {},
  'subscriber.videoEnabled': ({ reason }, state) => ({
    isSoundOnly: false,
    ...(reason === 'quality' && calmed(state)),
  }),
  'subscriber.videoDisableWarning': { news: { text: vonageToast.fallbackWarning } },
  'subscriber.videoDisableWarningLifted': { isSoundOnly: false, news: undefined },
};

export function changeBy(name: KitEvent, event: CallNews, state: CallState): Change {
  const change = changes[name];
  return typeof change === 'function' ? change(event, state) : (change ?? {});
}

/** A call is there, in sight or behind the chat. */
export const isUp = ({ stage }: CallState) => stage === 'open' || stage === 'lost' || stage === 'ending';
