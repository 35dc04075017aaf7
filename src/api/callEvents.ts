import { AppConfig } from '@/config/AppConfig';
import { callRest } from './rest';

/** One thing that happened in a call, as this phone saw it. */
type CallEvent = {
  /** The side that the event is about. */
  role: 'PATIENT' | 'DOCTOR';
  triggeredAt: number;
  eventName: string;
  eventType: 'USER' | 'SYSTEM';
  connectionId: string;
  sessionId: string;
  userId?: string;
  userName?: string | null;
  info: string;
};

/** Reports an event of a call. Does not wait, and a lost report is not sent again. */
export const sendCallEvent = (event: CallEvent) =>
  void callRest('POST', AppConfig.Configuration.VONAGE_EVENTS_URL, { body: event }).catch(() => {});
