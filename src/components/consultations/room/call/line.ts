/*
 * Turns the call's state into settings for the call kit and opens the session with them. The
 * resulting line keeps the kit's call, its reports and the way of joining together, and events
 * from all three sides go to one listener.
 */
import { AppConfig } from '@/config/AppConfig';
import { joinCall, type CallSettings } from '@/platform/calls';
import type { Room } from '../core/types';
import { listenersOf, type CallNews, type KitEvent } from './kitEvents';
import { createReports, type Joining } from './report';
import type { CallState, Line } from './state';

/**
 * Derived afresh from the state, without memory of earlier settings.
 */
export const settingsOf = (state: CallState): CallSettings => ({
  cameraPosition: state.cameraPosition,
  // A patient who has ended the call is no longer seen or heard while it closes.
  publishVideo: state.isCameraOn && !state.isSoundOnly && state.stage !== 'ending',
  publishAudio: state.isMicOn && state.stage !== 'ending',
  subscribeToVideo: !state.isSoundOnly,
});

type Access = { id: string; token: string };
/**
 * The line comes along with each event, so the receiver can tell which call the news belongs to.
 */
type Hear = (line: Line, name: KitEvent, news: CallNews) => void;

/** Joins the session of a call. */
export function openLine(room: Room, access: Access, joining: Joining, state: CallState, onNews: Hear): Line {
  // Reads `line`, which is set once `joinCall` has returned. Events must therefore arrive after
  // that, not during the call to it.
  const hear = (name: KitEvent, news: CallNews) => onNews(line, name, news);
  const line: Line = {
    joining,
    reports: createReports(room, access.id, joining),
    call: joinCall({
      ...settingsOf(state),
      projectKey: AppConfig.Configuration.PRO_TOKBOX_KEY,
      sessionId: access.id,
      token: access.token,
      streamName: room.patient?.firstName || 'patient',
      sessionEvents: listenersOf('session', hear),
      publisherEvents: listenersOf('publisher', hear),
      subscriberEvents: listenersOf('subscriber', hear),
    }),
  };
  return line;
}
