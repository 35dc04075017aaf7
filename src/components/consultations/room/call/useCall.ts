/*
 * Drives a call from the wish to join until its end has been told to the other side. Joining
 * passes the permission check, moves the stage from "none" to "joining", and lets `enter` open the
 * session. An end, whether from the doctor, the button or the system's call screen, goes through
 * `end`, which shows a last text before it closes the line. The stage in the shared state guards
 * each of these steps, since most of them go on after a wait during which the patient may have
 * left or joined anew.
 */
import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import { Keyboard } from 'react-native';
import { vonageToast } from '@/config/strings/consultRoom';
import { useBackPress } from '@/components/ui/useBackPress';
import { useUIElements } from '@/components/ui/UIElements';
import { general } from '@/config/strings/general';
import { CleverTapEventName } from '@/helpers/analytics/names';
import { callPermissions } from '@/helpers/permissions';
import { endSystemCalls } from '@/platform/callScreen';
import { renewCallSession } from '../core/callSession';
import type { Room } from '../core/types';
import { endedConsultExtras } from '../events/attributes';
import { postCallEvent, postConsultRoomEvent } from '../events/senders';
import { callOf, changeCall, isWaiting, requests } from '../incoming/doctorCalls';
import { followCall } from '../incoming/followCall';
import { AUDIO_ENDED, callCodes, codes, isCallEnd, VIDEO_ENDED, type ChatMessage } from '../protocol';
import { callTime } from './model';
import { isUp, noCall } from './state';
import { CLOSING, useLine } from './useLine';
import { useCallNotification, useConfirmations, useNetworkWatch, useSystemCall } from './useOngoingCall';
import { useRejoining } from './useRejoining';

const SCREEN = 'Consult Chat Screen';

/** The patient's side of the calls of a consult room. Use it after the other hooks that listen to the back key. */
export function useCall(room: Room) {
  const { entry, appointment, patient, channel, send, onHeard } = room;
  const { showVelAlert, hideVelAlert } = useUIElements();
  const callLine = useLine(room);
  const { state, latest, change, enter, close, abandon, tones } = callLine;

  function offerAgain(isCalled: boolean) {
    const choice = (then?: () => void) => () => {
      hideVelAlert();
      then?.();
    };
    showVelAlert({
      title: 'Uh oh.. :(',
      description: general.appointmentDataError,
      CTAs: [
        { text: 'CANCEL', type: 'white-button', onPress: choice() },
        { text: 'RETRY', type: 'orange-button', onPress: choice(() => join(isCalled)) },
      ],
    });
  }

  // A doctor's call that is waiting decides the kind; otherwise the way into the room does, in
  // upper case so that both compare alike.
  function kindOfCall() {
    const call = callOf(appointment.id);
    return isWaiting(call) ? call?.kind : entry.callType?.toUpperCase();
  }

  async function start(isCalled: boolean) {
    // The next call does not wait until the last one has faded.
    if (latest().stage === 'ending') close();
    // The permission check ends later than the press, so a second press can arrive here while the
    // first is already joining.
    if (latest().stage !== 'none') return;
    // Only a called patient can get a call with sound only; one who joins unasked starts with the
    // camera on.
    const isAudio = isCalled && kindOfCall() === 'AUDIO';
    Keyboard.dismiss();
    // An open attachment popup would otherwise remain over the call.
    if (room.latest().popup === 'attach') send({ type: 'changed', to: { popup: undefined } });
    // Starting from `noCall` clears the tries, notices and switches of the last call. With sound
    // only, the camera is off and no picture of the doctor is expected.
    change({ ...noCall, stage: 'joining', isAudio, isCameraOn: !isAudio, hasDoctorVideo: !isAudio });
    try {
      const isIn = await enter({ isCalled, isAudio }, 'joining');
      // False means that the stage changed during the wait, for example because the doctor ended
      // the call. Only a patient who came unasked is marked as joined here and reported to
      // analytics.
      if (!isIn || isCalled) return;
      send({ type: 'changed', to: { hasPatientJoined: true } });
      postConsultRoomEvent(room, CleverTapEventName.PATIENT_JOINED_CONSULT);
    } catch {
      // A failure after the attempt was cancelled must not reset a newer state or open the dialog.
      if (latest().stage !== 'joining') return;
      change(noCall);
      // Retrying keeps `isCalled`, so an answered call is not turned into an unasked one.
      offerAgain(isCalled);
    }
  }

  /** Joins a call, either because the doctor has called or because the patient wants to. */
  function join(isCalled: boolean) {
    void callPermissions(() => void start(isCalled), SCREEN, patient, endSystemCalls);
  }

  function tellEnd() {
    renewCallSession(room, false).catch(() => {});
    const { PATIENT_ENDED_CONSULT } = CleverTapEventName;
    // Waits as long as the closing text shows, so the event follows the moment at which the call
    // is closed.
    setTimeout(() => postConsultRoomEvent(room, PATIENT_ENDED_CONSULT, endedConsultExtras(room)), CLOSING);
  }

  async function announceEnd(isAudio: boolean, duration: string) {
    const { patientId: id } = appointment;
    // Someone else who is using the room, such as another family member, does not write the end
    // into the chat.
    if (patient?.id !== id) return;
    const message = isAudio ? AUDIO_ENDED : VIDEO_ENDED;
    // The errors are swallowed one by one, so the stop code still goes out when the text with the
    // duration could not be sent. The await keeps their order.
    await channel.publish({ isTyping: true, message, duration, id }).catch(() => {});
    await channel.publish({ isTyping: true, message: callCodes.stop, id }).catch(() => {});
  }

  function end(text: string) {
    const { stage, line, isAudio, startedAt } = latest();
    // A patient who is still joining has no session yet that could be closed.
    if (stage === 'joining') return change({ ...noCall, notice: text });
    if (stage !== 'open' && stage !== 'lost') return;
    // Taken now, because closing clears `startedAt`, and so that the closing time does not count:
    // a call of 125 seconds gives "02 : 05".
    const duration = callTime(startedAt);
    // From here on the next call rings.
    changeCall(appointment, { state: 'over' });
    // The stage "ending" makes the line ignore further events, so that none of them overwrites
    // this last text.
    change({ stage: 'ending', isReconnecting: false, isConfirmed: false, notice: undefined, news: { text } });
    tellEnd();
    // Runs even when the patient leaves the room meanwhile.
    setTimeout(() => {
      // Within the closing time a new call may have begun or the room may have been left. Then
      // there is nothing to close, but the end is still announced.
      if (latest().stage === 'ending' && latest().line === line) {
        close();
        tones.playLeft();
      }
      void announceEnd(isAudio, duration);
    }, CLOSING);
  }

  const hear = useEffectEvent(({ message = '', isTyping, id }: ChatMessage) => {
    // The codes of a call travel in records marked as typing; an ordinary message with the same
    // text does nothing here.
    if (!isTyping) return;
    // The doctor calls somebody who is there already: the family's other phones need not ring on.
    if (requests[message] && latest().stage === 'open') callLine.tellJoined();
    // The patient's own end messages carry the patient's id, and must not be taken for the
    // doctor's.
    if (isCallEnd({ message }) && id !== appointment.patientId) end('Call has been ended by doctor.');
    if (message === callCodes.stop) change({ isConfirmed: false });
    if (message === codes.doctorEnds || message === codes.juniorEnds) change({ isSoundOnly: false });
  });
  useEffect(() => onHeard((record) => hear(record)), [onHeard]);

  const { news } = state;
  useEffect(() => {
    // A text without a time stays until another event replaces it. With one, the cleanup stops the
    // old timer, so that a text shown for 3 seconds cannot be cleared early by the timer of the
    // one before.
    if (!news?.time) return undefined;
    const timer = setTimeout(() => change({ news: undefined }), news.time);
    return () => clearTimeout(timer);
  }, [news, change]);

  const enterAnswered = useEffectEvent(() => {
    const { PATIENT_ANSWERED_CALL, PATIENT_DECLINED_CALL } = CleverTapEventName;
    const mode = kindOfCall() === 'AUDIO' ? 'Audio' : 'Video';
    if (entry.isCall !== undefined)
      postCallEvent(room, entry.isCall ? PATIENT_ANSWERED_CALL : PATIENT_DECLINED_CALL, mode);
    // A decision about the call outweighs the VoIP mark: with `isCall` false the patient has
    // declined and does not join, even if `isVoipCall` is true.
    if (entry.isCall ?? entry.isVoipCall) join(true);
  });
  useEffect(() => enterAnswered(), [entry]);

  const leave = useEffectEvent(() => {
    // This comes before the check below, because closing can change the doctor's call that the
    // check reads.
    if (latest().stage !== 'none') abandon();
    // The phone rings for a patient who has left while the doctor is calling, or was in the call.
    if (isWaiting(callOf(appointment.id))) followCall(appointment);
  });
  // The empty list makes the cleanup run only when the room unmounts, not on each render.
  useEffect(() => () => leave(), []);

  const isCallUp = isUp(state);
  const minimise = () => change({ isMinimised: true });
  // `useIsFocused` has to stand first: behind `&&` it would be skipped while no call is up, and
  // hooks must run in the same order on each render.
  useBackPress(useIsFocused() && isCallUp, minimise);
  useCallNotification(isCallUp, appointment.doctorInfo.displayName ?? '');
  useConfirmations(room, state.isConfirmed);
  // A patient who is alone has no call that goes on.
  const { isAlone } = room.state;
  useEffect(() => {
    if (isAlone) change({ isConfirmed: false });
  }, [isAlone, change]);
  useNetworkWatch(() => {
    const notice = latest().isCameraOn ? vonageToast.unstableVideo : vonageToast.unstableAudio;
    if (isUp(latest())) change({ notice });
  });
  // Runs once the tries are used up. The end is reported as for a hang-up, but nothing is written
  // into the chat.
  useRejoining(callLine, () => {
    abandon(vonageToast.callDisconnected);
    tellEnd();
  });

  function hangUp() {
    // While the patient is still joining there is no line, so nothing is logged and `end` merely
    // cancels the attempt.
    latest().line?.reports.end();
    end('You Disconnected the call');
  }
  // Leaving these stages also ends the call that the phone lists among its own.
  useSystemCall(state.stage !== 'none' && state.stage !== 'ending', hangUp);

  return {
    state,
    isUp: isCallUp,
    join: () => join(false),
    /** Takes the doctor's call. */
    answer: () => join(true),
    end: hangUp,
    minimise,
    restore() {
      // The patient may have been writing in the chat.
      Keyboard.dismiss();
      change({ isMinimised: false });
    },
    turnCamera: () => change({ cameraPosition: latest().cameraPosition === 'front' ? 'back' : 'front' }),
    toggleMic: () => change({ isMicOn: !latest().isMicOn }),
    toggleCamera: () => change({ isCameraOn: !latest().isCameraOn }),
    closeNotice: () => change({ notice: undefined }),
  };
}

export type RoomCall = ReturnType<typeof useCall>;
