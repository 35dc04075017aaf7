import RNCallKeep, { CONSTANTS } from 'react-native-callkeep';
import { RTCAudioSession } from 'react-native-webrtc';
import { createListeners } from '@/common/listeners';
import { LocalStrings } from '@/config/strings/localStrings';
import { CommonBugFender } from '@/platform/logging';
import { playRingtone } from './ringtone';
import { typeOf, type CallListeners, type CallNotice } from './types';

type SystemCall = CallNotice & { isAnswered: boolean };
type Shown = { callUUID: string; error?: string; payload: object };

/** What the system's call screen shows, by its own identifiers. */
const calls = new Map<string, SystemCall>();
const hungUp = createListeners();

/** The system itself shows calls, before the application hears of them. */
export const showCall = (_notice: CallNotice) => false;

export const isOnCallScreen = (appointmentId: string) =>
  [...calls.values()].some((call) => call.appointmentId === appointmentId);

/** Tells when the user ends a call on the system's call screen. */
export const onHungUp = hungUp.add;

const setUp = async () =>
  RNCallKeep.setup({
    ios: {
      appName: LocalStrings.appName,
      imageName: 'callkitAppIcon.png',
      maximumCallGroups: '1',
      includesCallsInRecents: false,
    },
  } as Parameters<typeof RNCallKeep.setup>[0]);

const heard = [
  'didLoadWithEvents',
  'didDisplayIncomingCall',
  'answerCall',
  'endCall',
  'didActivateAudioSession',
  'didDeactivateAudioSession',
] as const;

/** Hears of calls and answers from now on, in place of who has listened before. */
export function listenToCallScreen({ onAnnounced, onAnswered }: CallListeners) {
  function show({ callUUID, error, payload }: Shown) {
    const call = payload as Partial<CallNotice>;
    if (!call.appointmentId)
      return RNCallKeep.reportEndCallWithUUID(callUUID, CONSTANTS.END_CALL_REASONS.FAILED);
    const notice = { ...call, appointmentId: call.appointmentId, isVideo: String(call.isVideo) };
    // Who wants no disturbance sees the call in the application alone.
    if (!error) calls.set(callUUID, { ...notice, isAnswered: false });
    return onAnnounced(notice);
  }
  function answer(callUUID: string, isAccepted: boolean) {
    const call = calls.get(callUUID);
    if (!call) return;
    const { appointmentId, isAnswered } = call;
    if (isAccepted) call.isAnswered = true;
    else calls.delete(callUUID);
    if (!isAnswered) onAnswered({ appointmentId, callType: typeOf(call), isAccepted });
    else if (!isAccepted) hungUp.tell();
  }

  for (const name of heard) RNCallKeep.removeEventListener(name);
  // Comes first, as it brings what happened before anybody listened.
  RNCallKeep.addEventListener('didLoadWithEvents', (events) => {
    for (const { name, data } of events ?? []) {
      if (name === 'RNCallKeepDidDisplayIncomingCall') show(data);
      if (name === 'RNCallKeepPerformAnswerCallAction') answer(data.callUUID, true);
      if (name === 'RNCallKeepPerformEndCallAction') answer(data.callUUID, false);
      if (name === 'RNCallKeepDidActivateAudioSession') RTCAudioSession.audioSessionDidActivate();
      if (name === 'RNCallKeepDidDeactivateAudioSession') RTCAudioSession.audioSessionDidDeactivate();
    }
    RNCallKeep.clearInitialEvents();
  });
  RNCallKeep.addEventListener('didDisplayIncomingCall', show);
  RNCallKeep.addEventListener('answerCall', ({ callUUID }) => answer(callUUID, true));
  RNCallKeep.addEventListener('endCall', ({ callUUID }) => answer(callUUID, false));
  // The call's sound begins when the system hands it the microphone.
  RNCallKeep.addEventListener('didActivateAudioSession', () => RTCAudioSession.audioSessionDidActivate());
  RNCallKeep.addEventListener('didDeactivateAudioSession', () => RTCAudioSession.audioSessionDidDeactivate());
  setUp().catch((error: unknown) => CommonBugFender('InitializeCallKeep_Error', error));
}

/** Takes all calls from the system's call screen, as they are over. */
export function endSystemCalls() {
  if (!calls.size) return;
  calls.clear();
  RNCallKeep.endAllCalls();
}

/** Takes away a call that nobody has to answer any more. */
export function hideCall(appointmentId: string) {
  for (const [callUUID, call] of calls) {
    if (call.appointmentId !== appointmentId || call.isAnswered) continue;
    calls.delete(callUUID);
    RNCallKeep.reportEndCallWithUUID(callUUID, CONSTANTS.END_CALL_REASONS.REMOTE_ENDED);
  }
}

/** Lets the phone ring until the returned function is called; the system's call screen rings by itself. */
export const ring = (appointmentId: string) => (isOnCallScreen(appointmentId) ? () => {} : playRingtone());
