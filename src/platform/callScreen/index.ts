import { requireOptionalNativeModule } from 'expo';
import { AppState } from 'react-native';
import { playRingtone } from './ringtone';
import { typeOf, wordsOf, type CallListeners, type CallNotice } from './types';

type Reported = { appointment_id: string; call_type: string };
type CallNotification = {
  show: (appointmentId: string, callType: string, title: string, text: string) => void;
  dismiss: (appointmentId: string) => void;
  /** Reports at once the answer that has opened the application. */
  startListening: () => void;
  addListener: (event: 'accept' | 'reject', listener: (answer: Reported) => void) => { remove: () => void };
};

const native = requireOptionalNativeModule<CallNotification>('IncomingCall');
let subscriptions: { remove: () => void }[] = [];

/** Rings by a notification that the user can answer, also while the application is closed. False where there is none. */
export function showCall(notice: CallNotice) {
  const callType = typeOf(notice);
  const { title, text } = wordsOf(notice.name, callType);
  native?.show(notice.appointmentId, callType, title, text);
  return Boolean(native);
}

/** Takes away a call that nobody has to answer any more. */
export const hideCall = (appointmentId: string) => native?.dismiss(appointmentId);

/** Hears of the answers from now on, in place of who has listened before. */
export function listenToCallScreen({ onAnswered }: CallListeners) {
  if (!native) return;
  for (const { remove } of subscriptions) remove();
  const listen = (event: 'accept' | 'reject') =>
    native.addListener(event, ({ appointment_id: appointmentId, call_type: callType }) =>
      onAnswered({ appointmentId, callType, isAccepted: event === 'accept' }),
    );
  subscriptions = [listen('accept'), listen('reject')];
  native.startListening();
}

/** Whether the system shows the call over the application, too. */
export const isOnCallScreen = (_appointmentId: string) => false;

/** Does nothing here: calls that go on are no business of the system's. */
export const endSystemCalls = () => {};
export const onHungUp = (_listener: () => void) => () => {};

/** Lets the phone ring until the returned function is called: behind other applications the notification does. */
export function ring(appointmentId: string) {
  let stop: (() => void) | undefined;
  const follow = () => {
    if (stop || AppState.currentState === 'background') return;
    hideCall(appointmentId);
    stop = playRingtone();
  };
  follow();
  const subscription = AppState.addEventListener('change', follow);
  return () => {
    subscription.remove();
    stop?.();
  };
}
