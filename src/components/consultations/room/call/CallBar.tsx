/*
 * Shows one of three things below the header, depending on the call and the doctor. While a call
 * is up, it is the way back to a minimised call, or nothing if the call covers the room. Without a
 * call it is the invitation to join, provided the doctor is there and the room has loaded.
 */
import { StyleSheet } from 'react-native';
import { Text } from '@/components/ui/Text';
import { colors, fonts } from '@/components/ui/theme';
import { Touchable } from '@/components/ui/Touchable';
import { generateTestID } from '@/helpers/testId';
import type { Room } from '../core/types';
import { JoinWaitingRoomView } from '../popups/JoinWaitingRoomView';
import { hasRecords } from './model';
import type { RoomCall } from './useCall';
import { useIsDoctorHere } from './useIsDoctorHere';

type CallBarProps = { room: Room; call: RoomCall; isLoading?: boolean };

/** Below the room's header: the way into a call for which the doctor waits, or back to the one that goes on. */
export function CallBar({ room, call, isLoading }: CallBarProps) {
  const isDoctorHere = useIsDoctorHere(room);
  // Checked before the doctor's presence, so a minimised call can be reopened even if the doctor
  // has gone.
  if (call.isUp)
    return (
      call.state.isMinimised && (
        <Touchable {...generateTestID('button-returnToCall')} onPress={call.restore} style={styles.bar}>
          <Text style={styles.text}>Tap to return to call</Text>
        </Touchable>
      )
    );
  if (!isDoctorHere || isLoading) return null;
  const name = room.appointment.doctorInfo.displayName ?? '';
  // Changes just the wording; both versions join in the same way.
  const isPrepared = hasRecords(room.state);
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
