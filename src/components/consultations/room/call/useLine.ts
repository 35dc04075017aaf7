/*
 * Opens, watches and closes the session behind a call, and keeps its state in one shared value.
 * `enter` fetches access and opens a line, whose events come back through `hear`, change the state
 * and may lead to `onGone`. A line that has been replaced or is closing can still send events, so
 * each handler compares it with the current one before it touches the state.
 */
import { useEffect } from 'react';
import { vonageToast } from '@/config/strings/consultRoom';
import { useSharedState } from '@/providers/sharedState';
import { renewCallSession } from '../core/callSession';
import type { Room } from '../core/types';
import { callOf, changeCall, ownJoining } from '../incoming/doctorCalls';
import { callCodes, codes } from '../protocol';
import type { CallNews, KitEvent } from './kitEvents';
import { openLine, settingsOf } from './line';
import type { Joining } from './report';
import { changeBy, noCall, type CallState, type Line } from './state';
import { useCallTones } from './useCallTones';

/** Milliseconds for which a closing call still shows, so that its last text can be read. */
export const CLOSING = 2_000;

/** The session of a call: how the patient comes into it, what happens in it, and how it is left. */
export function useLine(room: Room) {
  const { appointment, channel, send } = room;
  const { values: state, latest, change } = useSharedState(noCall);
  const tones = useCallTones();

  function close(notice?: string) {
    // Read before the reset below, which removes the line from the state.
    const { line } = latest();
    // The state is cleared before leaving, so events that the leaving itself causes no longer
    // match the line and are only reported.
    change({ ...noCall, notice });
    line?.call.leave();
    // Nobody has hung up: the doctor still waits.
    if (callOf(appointment.id)?.state === 'here') changeCall(appointment, { state: 'silent' });
    send({ type: 'changed', to: { hasPatientJoined: false } });
  }

  function abandon(notice?: string) {
    close(notice);
    tones.stop();
  }

  function onGone(line: Line, reason?: string) {
    const { stage, isReconnecting, isAudio } = latest();
    // This runs after a delay, in which the patient may have hung up or a new line may have taken
    // over.
    if (latest().line !== line || stage === 'ending') return;
    // The patient goes on with the call on another phone.
    if (reason === 'replaced') {
      changeCall(appointment, { state: 'over' });
      return abandon();
    }
    // Only a session that was already trying to reconnect counts as lost and is joined again;
    // without that the call is given up.
    if (!isReconnecting) return abandon(vonageToast.callDisconnected);
    // `isReconnecting` and `tries` are kept, so the text stays and the tries add up. The doctor's
    // sound and picture return to what a fresh call expects.
    change({
      stage: 'lost',
      isDoctorConnected: false,
      hasDoctorAudio: true,
      hasDoctorVideo: !isAudio,
      isSoundOnly: false,
      notice: vonageToast.callDisconnected,
    });
  }

  function hear(line: Line, name: KitEvent, news: CallNews) {
    // Reports go out even for a line that is closing or replaced; only the state is shielded from
    // it.
    line.reports.hear(name, news);
    if (latest().line !== line || latest().stage === 'ending') return;
    change(changeBy(name, news, latest()));
    if (name === 'subscriber.connected') tones.playJoined();
    if (name === 'publisher.streamDestroyed' || name === 'subscriber.disconnected')
      send({ type: 'changed', to: { hasPatientJoined: false } });
    // Waits 2 seconds, so the state can still change before the line is judged. A call taken over
    // by another phone is left without that pause.
    if (name === 'session.sessionDisconnected')
      setTimeout(() => onGone(line, news.reason), news.reason === 'replaced' ? 0 : CLOSING);
  }

  /** Resolves with whether the patient has joined: not when they have left the room meanwhile. */
  async function enter(wish: Pick<Joining, 'isCalled' | 'isAudio'>, from: CallState['stage']) {
    const access = await renewCallSession(room, true);
    // `from` is "joining" or "lost". If the stage has moved on while access was fetched, no
    // session may be opened.
    if (latest().stage !== from) return false;
    const joining = { ...wish, at: Date.now() };
    // Storing the new line makes events of a lost one stale.
    change({ stage: 'open', line: openLine(room, access, joining, latest(), hear) });
    tellJoined(wish.isCalled);
    return true;
  }

  function tellJoined(isCalled = false) {
    changeCall(appointment, { state: 'here' });
    const message = isCalled ? callCodes.accept : codes.patientJoined;
    const record = { isTyping: true, message, platform: 'mobile', messageDate: ownJoining() } as const;
    channel.publish(record, { isStored: false }).catch(() => {});
  }

  const { line } = state;
  const { cameraPosition, publishVideo, publishAudio, subscribeToVideo } = settingsOf(state);
  // Also runs when the line changes, so a rejoined session gets the current camera and sound
  // settings.
  useEffect(() => {
    line?.call.update({ cameraPosition, publishVideo, publishAudio, subscribeToVideo });
  }, [line, cameraPosition, publishVideo, publishAudio, subscribeToVideo]);

  return { state, latest, change, enter, tellJoined, close, abandon, tones };
}

export type CallLine = ReturnType<typeof useLine>;
