import { StyleSheet, View } from 'react-native';
import { Spinner } from '@/components/ui/Spinner';
import type { Room } from '../core/types';
import { CallNotice } from './CallNotice';
import { CallScreen } from './CallScreen';
import { UnreadMessage } from './UnreadMessage';
import type { RoomCall } from './useCall';

/** The call over the whole room, the invitation to join it, and notices about it. Draw it after the rest. */
export function CallLayer({ room, call, unread }: { room: Room; call: RoomCall; unread?: string }) {
  const { stage, isMinimised, notice } = call.state;
  const shownNotice = !!notice && <CallNotice text={notice} onClose={call.closeNotice} />;
  return (
    <>
      {call.isUp && !isMinimised ? (
        <CallScreen room={room} call={call}>
          {!!unread && <UnreadMessage text={unread} onPress={call.minimise} />}
          {shownNotice}
        </CallScreen>
      ) : (
        <View pointerEvents="box-none" style={styles.afterwards}>
          {shownNotice}
        </View>
      )}
      <Spinner visible={stage === 'joining'} />
    </>
  );
}

const styles = StyleSheet.create({
  afterwards: { position: 'absolute', bottom: 100, zIndex: 5, width: '100%' },
});
