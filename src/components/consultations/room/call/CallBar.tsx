import { StyleSheet } from 'react-native';
import { Text } from '@/components/ui/Text';
import { colors, fonts } from '@/components/ui/theme';
import { Touchable } from '@/components/ui/Touchable';
import { generateTestID } from '@/helpers/testId';
import type { Room } from '../core/types';
import { JoinWaitingRoomView } from '../popups/JoinWaitingRoomView';
import { isWaiting, useCallOf } from '../incoming/doctorCalls';
import { callDoctorName, hasRecords, inCallElsewhere } from './model';
import type { RoomCall } from './useCall';

/** Below the room's header: the way into a call for which the doctor waits, or back to the one that goes on. */
export function CallBar({ room, call }: { room: Room; call: RoomCall }) {
  const { state } = room;
  const doctorCall = useCallOf(room.appointment.id);
  if (call.isUp)
    return (
      call.state.isMinimised && (
        <Touchable {...generateTestID('button-returnToCall')} onPress={call.restore} style={styles.bar}>
          <Text style={styles.text}>Tap to return to call</Text>
        </Touchable>
      )
    );
  const name = callDoctorName(room).trim();
  const takeOver = () => call.answer(true);
  if (doctorCall?.state === 'elsewhere')
    return (
      <JoinWaitingRoomView
        title={inCallElsewhere(name)}
        rightBtnTitle="CONTINUE HERE"
        onPress={takeOver}
        onPressJoin={takeOver}
      />
    );
  if (isWaiting(doctorCall) && !state.isJuniorAttending)
    return (
      <JoinWaitingRoomView
        title={`${name} is calling you`}
        rightBtnTitle="JOIN CALL"
        onPress={call.join}
        onPressJoin={call.join}
      />
    );
  if (!state.isDoctorOnline) return null;
  const isPrepared = hasRecords(state);
  return (
    <JoinWaitingRoomView
      title={isPrepared ? `${name} is online and going through your records!` : `${name} is Online!`}
      rightBtnTitle={isPrepared ? 'JOIN CALL ROOM' : 'JOIN CALL'}
      onPress={call.join}
      onPressJoin={call.join}
    />
  );
}

const styles = StyleSheet.create({
  bar: {
    height: 44,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: colors.BUTTON_TEAL_BLUE,
  },
  text: { ...fonts.IBMPlexSansMedium(14), color: colors.WHITE },
});
