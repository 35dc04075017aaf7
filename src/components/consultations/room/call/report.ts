/*
 * Turns what happens in one joined session into analytics events and call-event records. Each
 * event is looked up in a table naming what it leads to, and an entry that is absent sends
 * nothing. The connection id of the patient's own stream is kept between events, so that later
 * records can carry it.
 */
import { sendCallEvent } from '@/api/callEvents';
import { AV_EVENTS, CleverTapEventName } from '@/helpers/analytics/names';
import type { Room } from '../core/types';
import { postCallEvent, postCallSdkError, postCallSdkEvent } from '../events/senders';
import { reports, type CallNews, type KitEvent } from './kitEvents';

/** How and when the patient came into the call. */
export type Joining = { isCalled: boolean; isAudio: boolean; at: number };

/** Tells analytics and the call-event service what happens in one call. */
export function createReports(room: Room, sessionId: string, joining: Joining) {
  const { patient } = room;
  // Set by publisher events only, so an id from the doctor's stream does not replace it.
  let lastConnection = '';

  function log(
    role: 'PATIENT' | 'DOCTOR',
    eventName: string,
    eventType: 'USER' | 'SYSTEM',
    { connectionId = lastConnection, reason, code }: CallNews = {},
    triggeredAt = Date.now(),
  ) {
    sendCallEvent({
      role,
      triggeredAt,
      eventName,
      eventType,
      connectionId,
      sessionId,
      userId: patient?.id,
      userName: patient?.firstName,
      info: `APP:${code ?? ''}:${reason ?? ''}`,
    });
  }

  return {
    end: () => log('PATIENT', AV_EVENTS.PATIENT_END_CALL, 'USER'),

    hear(name: KitEvent, news: CallNews) {
      const { event, error, logged } = reports[name];
      // The room was handed over when the line opened, so its state is read anew for each event.
      const subject = { ...room, state: room.latest() };
      if (event) postCallSdkEvent(subject, event, news);
      if (error) postCallSdkError(subject, error, news);
      if (name === 'session.error') {
        const mode = joining.isAudio ? 'Audio' : 'Video';
        postCallEvent(subject, CleverTapEventName.CALL_DROPPED_UNKNOWN_REASON, mode);
      }
      const isPatients = name.startsWith('publisher');
      if (isPatients && news.connectionId) lastConnection = news.connectionId;
      if (name === 'publisher.streamCreated') {
        const { PATIENT_CLICK_JOIN, PATIENT_CLICK_ACCEPT_CALL } = AV_EVENTS;
        // Recorded only once the stream stands, but with the time at which the patient joined.
        const wish = joining.isCalled ? PATIENT_CLICK_ACCEPT_CALL : PATIENT_CLICK_JOIN;
        log('PATIENT', wish, 'USER', news, joining.at);
      }
      // A failed stream also gets the time of joining; undefined lets `log` take the current time.
      const time = name === 'publisher.error' ? joining.at : undefined;
      if (logged) log(isPatients ? 'PATIENT' : 'DOCTOR', logged, 'SYSTEM', news, time);
    },
  };
}

export type Reports = ReturnType<typeof createReports>;
