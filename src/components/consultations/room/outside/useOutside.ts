/*
 * Turns the state of a room, its call and its unread text into one piece of news, and publishes it
 * through `tellOutside` for as long as the room's screen lacks the focus. The news carries
 * callbacks that lead back to the room and, during a call, end it. Apart from that, the hook
 * registers with `answerIn`, so that a call answered elsewhere reaches this room's `call.answer`.
 */
import { StackActions, useIsFocused, useNavigation, useRoute } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import type { Navigation } from '@/common/navigation';
import { callDoctorName, inCallElsewhere } from '../call/model';
import type { RoomCall } from '../call/useCall';
import { answerIn } from '../incoming/answering';
import { isWaiting, useCallOf, type DoctorCall } from '../incoming/doctorCalls';
import type { Room } from '../core/types';
import { tellOutside } from './news';

type Words = { text: string; hint?: string };

/** The most urgent news that the patient would miss on another screen. */
function newsFor(room: Room, call: RoomCall, doctorCall?: DoctorCall, unread?: string): Words | undefined {
  // The first match wins, so the order of these checks is the order of urgency. With a call up and
  // an unread text, the patient sees the call; a doctor who is merely online comes last.
  const { state } = room;
  const doctor = callDoctorName(room).trim();
  if (state.popup === 'doctorCannotAttend') return { text: `${doctor} cannot keep your appointment` };
  if (state.popup === 'callAbandoned') return { text: `${doctor} has to reschedule your call` };
  const { stage, news } = call.state;
  if (stage === 'ending') return { text: news?.text ?? 'Disconnecting...' };
  if (call.isUp) return { text: `You are in a call with ${doctor}`, hint: 'Tap to return to call' };
  if (doctorCall?.state === 'elsewhere') return { text: inCallElsewhere(doctor) };
  if (isWaiting(doctorCall)) return { text: `${doctor} is calling you`, hint: 'Tap to join the call' };
  if (unread) return { text: unread };
  return state.isDoctorOnline ? { text: `${doctor} is waiting for you` } : undefined;
}

/** Shows the news of the room while another screen covers it. */
export function useOutside(room: Room, call: RoomCall, unread?: string) {
  const navigation = useNavigation<Navigation>();
  const { key } = useRoute();
  const doctorCall = useCallOf(room.appointment.id);
  const isCovered = !useIsFocused();
  // While the room has the focus, or has nothing to tell, the empty object leaves `text`
  // undefined, and the effect below then publishes nothing.
  const { text, hint } = (isCovered && newsFor(room, call, doctorCall, unread)) || {};

  function comeBack() {
    // Goes back to the open room. Opened anew, it would answer again the call that had led into it.
    navigation.dispatch(({ routes, index }) => {
      // With routes home, room, files, doctor and index 3, the room is at 1, so two screens are
      // popped.
      const above = index - routes.findIndex((route) => route.key === key);
      return StackActions.pop(above);
    });
  }
  const open = useEffectEvent(() => {
    comeBack();
    if (call.isUp) call.restore();
    else if (isWaiting(doctorCall)) call.join();
  });
  const answer = useEffectEvent((isAccepted: boolean) => {
    // A declined call leaves the patient on the screen where they are; an accepted one uncovers
    // the room first.
    if (isAccepted && isCovered) comeBack();
    call.answer(isAccepted);
  });
  const { id: appointmentId } = room.appointment;
  useEffect(() => answerIn({ appointmentId, answer: (isAccepted) => answer(isAccepted) }), [appointmentId]);
  const endCall = useEffectEvent(call.end);

  // `call.isUp` may still hold while the call is ending, so the stage is checked too and END CALL
  // goes at once.
  const mayEnd = call.isUp && call.state.stage !== 'ending';
  useEffect(() => {
    if (!text) return undefined;
    // The callbacks are Effect Events, which see the latest render, so the news is replaced only
    // when its words or `mayEnd` change. The returned function withdraws it on each change and on
    // unmount.
    return tellOutside({ text, hint, open: () => open(), endCall: mayEnd ? () => endCall() : undefined });
  }, [text, hint, mayEnd]);
}
