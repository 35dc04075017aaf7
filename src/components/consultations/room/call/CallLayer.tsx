/*
 * Chooses where a call and its notice appear. An open call gets the full screen with the notice
 * inside it; otherwise the notice floats above the foot of the room, where it can outlive the
 * call. The spinner is drawn last, while joining.
 */
import { StyleSheet, View } from 'react-native';
import { Spinner } from '@/components/ui/Spinner';
import { colors } from '@/components/ui/theme';
import type { Room } from '../core/types';
import { CallNotice } from './CallNotice';
import { CallScreen } from './CallScreen';
import type { RoomCall } from './useCall';

/** The call over the whole room, and notices about it. Draw it after the rest. */
export function CallLayer({ room, call }: { room: Room; call: RoomCall }) {
  const { stage, isMinimised, notice } = call.state;
  // Minimising hides the notice without clearing it. It is mounted anew on return, so its time to
  // show starts over.
  const shownNotice = !!notice && !isMinimised && <CallNotice text={notice} onClose={call.closeNotice} />;
  return (
    <>
      {call.isUp && !isMinimised ? (
        <CallScreen room={room} call={call}>
          {shownNotice}
        </CallScreen>
      ) : (
        <View pointerEvents="box-none" style={styles.afterwards}>
          {shownNotice}
        </View>
      )}
      <Spinner visible={stage === 'joining'} backgroundColor={colors.CALL_BG_GRAY} />
    </>
  );
}

const styles = StyleSheet.create({
  afterwards: { position: 'absolute', bottom: 100, zIndex: 5, width: '100%' },
});
