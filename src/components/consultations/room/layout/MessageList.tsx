import type { FlashListRef } from '@shopify/flash-list';
import { useEffect, useRef, type ReactElement } from 'react';
import { Keyboard, StyleSheet, View } from 'react-native';
import { FlashList } from '@/components/ui/FlashList';
import { SectionBoundary } from '@/components/ui/SectionBoundary';
import { MessageItem } from '../cards/MessageItem';
import { rowsOf, type Row } from '../cards/model';
import type { Room } from '../core/types';

const SETTLES = 300;

type MessageListProps = { room: Room; end: ReactElement };

/** The chat, the newest at the bottom, which it keeps in sight. */
export function MessageList({ room, end }: MessageListProps) {
  const { appointment, state } = room;
  const rows = rowsOf(state.entries, appointment.patientId);
  const list = useRef<FlashListRef<Row>>(null);
  const newest = rows.at(-1)?.token;

  useEffect(() => {
    const toEnd = () => setTimeout(() => list.current?.scrollToEnd({ animated: false }), SETTLES);
    const timer = toEnd();
    const keyboard = Keyboard.addListener('keyboardDidShow', toEnd);
    return () => {
      clearTimeout(timer);
      keyboard.remove();
    };
  }, [newest, state.isCheckingMove, state.areQuestionsPending]);

  return (
    <View style={styles.fill}>
      <FlashList
        ref={list}
        // Drawn anew when the history has come: the list opens at its end only if it has its rows from the start.
        key={state.history === 'loading' ? 'loading' : 'shown'}
        initialScrollIndex={rows.length - 1}
        maintainVisibleContentPosition={{ autoscrollToBottomThreshold: 0.2 }}
        data={rows}
        extraData={state.areMovesExplained}
        keyExtractor={({ token }) => token}
        getItemType={({ isPatients, record }) => `${isPatients} ${record.message?.slice(0, 3) === '^^#'}`}
        renderItem={({ item }) => (
          // The list reuses its rows: without a key a message would keep the state of another.
          <SectionBoundary key={item.token} label="ChatRoom_message">
            <MessageItem
              row={item}
              appointment={appointment}
              isExplained={
                !!state.areMovesExplained && item.record.transferInfo?.appointmentId === appointment.id
              }
            />
          </SectionBoundary>
        )}
        ListFooterComponent={end}
        keyboardDismissMode="on-drag"
        bounces={false}
        showsVerticalScrollIndicator={false}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
});
