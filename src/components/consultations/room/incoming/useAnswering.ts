import { StackActions, useIsFocused, useNavigation, useRoute } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import type { Navigation } from '@/common/navigation';
import type { RoomCall } from '../call/useCall';
import type { Room } from '../core/types';
import { answerIn } from './answering';

/** Has the calls of the room's doctor answered in it, also when another page covers it. */
export function useAnswering({ appointment }: Room, call: RoomCall) {
  const navigation = useNavigation<Navigation>();
  const { key } = useRoute();
  const isInFront = useIsFocused();
  const answer = useEffectEvent((isAccepted: boolean) => {
    if (!isAccepted) return;
    // Goes back to the open room. Opened anew, it would answer again the call that had led into it.
    if (!isInFront)
      navigation.dispatch(({ routes, index }) =>
        StackActions.pop(index - routes.findIndex((route) => route.key === key)),
      );
    call.answer();
  });
  const appointmentId = appointment.id;
  const doctorId = appointment.doctorInfo.id;
  useEffect(
    () => answerIn({ appointmentId, doctorId, isInFront, answer: (isAccepted) => answer(isAccepted) }),
    [appointmentId, doctorId, isInFront],
  );
}
