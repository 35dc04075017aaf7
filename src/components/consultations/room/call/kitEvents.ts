/*
 * Names the events of the call kit and says how each is reported. The `reports` table has a second
 * duty: `listenersOf` builds the listeners from its keys, so an event is heard because it stands
 * there. Each listener passes its full name, side included, to one common function.
 */
import { AV_EVENTS } from '@/helpers/analytics/names';
import type { PublisherEvents, SessionEvents, SubscriberEvents } from '@/platform/calls';

/**
 * Built from the kit's own event types, with the side in front, because names such as "error" and
 * "streamCreated" occur on more than one side.
 */
export type KitEvent =
  | `session.${keyof SessionEvents}`
  | `publisher.${keyof PublisherEvents}`
  | `subscriber.${keyof SubscriberEvents}`;

/** The details of an event of the call kit. Each event has some of them. */
export type CallNews = {
  /**
   * All fields are optional, so whoever reads one must first check that the event brought it.
   */
  connectionId?: string;
  reason?: string;
  code?: string;
  message?: string;
  hasAudio?: boolean;
  hasVideo?: boolean;
};

type Report = {
  /** The event's name in analytics. */
  event?: string;
  /**
   * The name under which a failure is reported. No entry in the table has both this and `event`.
   */
  error?: string;
  /** The event's name in the call-event service, which also gets the side: the first word of the kit's name. */
  logged?: (typeof AV_EVENTS)[keyof typeof AV_EVENTS];
};

/**
 * The `Record` type demands an entry for every event, so one added to the kit's types does not
 * compile until it is listed here. The texts are names in the reports: changing one splits its
 * figures from earlier ones.
 */
export const reports: Record<KitEvent, Report> = {
  'session.error': { error: 'Session Error' },
  'session.kitError': { error: 'Publisher OTRN Error' },
  'session.connectionCreated': { event: 'Session Connection Created' },
  'session.connectionDestroyed': { event: 'Session Connection Destroyed' },
  'session.sessionConnected': { event: 'Session Connected' },
  'session.sessionDisconnected': { event: 'Session Disconnected' },
  'session.sessionReconnected': { event: 'Session Reconnected' },
  'session.sessionReconnecting': { event: 'Session Reconnecting' },
  'session.streamCreated': { event: 'Session Stream Created' },
  'session.streamDestroyed': {
    event: 'Session Stream Destroyed',
    logged: AV_EVENTS.DOCTOR_STREAM_DESTROYED,
  },
  'session.streamPropertyChanged': { event: 'Session Stream Property Changed' },
  'publisher.streamCreated': {
    event: 'Publisher Stream Created',
    logged: AV_EVENTS.PATIENT_STREAM_CREATED,
  },
  'publisher.streamDestroyed': {
    event: 'Publisher Stream Destroyed',
    logged: AV_EVENTS.PATIENT_STREAM_DISCONNECTED,
  },
  'publisher.error': { error: 'Publisher Error', logged: AV_EVENTS.ERROR_PUBLISH },
  'subscriber.error': { error: 'Subscriber Error', logged: AV_EVENTS.ERROR_SUBSCRIBE },
  'subscriber.connected': { event: 'Subscriber Connected', logged: AV_EVENTS.DOCTOR_RECONNECTED },
  'subscriber.disconnected': { event: 'Subscriber Disonnected', logged: AV_EVENTS.DOCTOR_DISCONNECTED },
  'subscriber.destroyed': { logged: AV_EVENTS.DOCTOR_CLIENT_ELEMENT_DESTROYED },
  'subscriber.videoDisabled': {
    event: 'Subscriber Video Disabled',
    logged: AV_EVENTS.DOCTOR_VIDEO_DISABLED,
  },
  'subscriber.videoEnabled': { event: 'Subscriber Video Enabled', logged: AV_EVENTS.DOCTOR_VIDEO_ENABLED },
  'subscriber.videoDisableWarning': { event: 'Subscriber Video Disable Warning' },
  'subscriber.videoDisableWarningLifted': { event: 'Subscriber Video Disable Warning Lifted' },
};

/**
 * Must match the first words of the keys in `reports`, which are found by this beginning.
 */
type Side = 'session' | 'publisher' | 'subscriber';

/** The listeners for one side of a call, all of which call `hear`. */
export const listenersOf = (side: Side, hear: (name: KitEvent, event: CallNews) => void) =>
  Object.fromEntries(
    (Object.keys(reports) as KitEvent[])
      .filter((name) => name.startsWith(side))
      .map((name) => [name.slice(side.length + 1), (event: CallNews) => hear(name, event)]),
  );
