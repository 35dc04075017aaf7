import { useRef, type ComponentRef } from 'react';
import { RefreshControl, StyleSheet, View } from 'react-native';
import { EmptyState } from '@/components/ui/EmptyState';
import { FailureCard } from '@/components/ui/FailureCard';
import { ScrollView } from '@/components/ui/ScrollView';
import { Spinner } from '@/components/ui/Spinner';
import { Text } from '@/components/ui/Text';
import { colors, fonts, viewStyles } from '@/components/ui/theme';
import { needHelpScreen } from '@/config/strings/help';
import { withMonths } from '../shared/months';
import { MessageItem } from './MessageItem';
import type { Conversation } from './useConversation';

const CLOSED =
  'This ticket is closed. If your issue is not resolved as per your satisfaction, please raise a new ticket.';

type MessageListProps = { conversation: Conversation; isClosed: boolean; isSending: boolean };

/** The messages, the newest at the bottom, which it keeps in sight. */
export function MessageList({ conversation, isClosed, isSending }: MessageListProps) {
  const { messages, hasFailed, isLoading, retry } = conversation;
  const list = useRef<ComponentRef<typeof ScrollView>>(null);
  const showEnd = () => list.current?.scrollToEnd({ animated: false });
  return (
    <View style={viewStyles.container}>
      {!isLoading && (
        <ScrollView
          ref={list}
          onContentSizeChange={showEnd}
          // What is asked below the messages takes some of their room.
          onLayout={showEnd}
          refreshControl={<RefreshControl refreshing={false} onRefresh={retry} />}
          keyboardDismissMode="on-drag"
          contentContainerStyle={styles.content}
        >
          {withMonths(messages, ({ createdTime }) => createdTime, 'DD MMM YYYY').map(
            ({ item, month: day }, at) => (
              <View key={item.id ?? at} style={styles.entry}>
                {!!day && <Day name={day} />}
                <MessageItem message={item} />
              </View>
            ),
          )}
          {hasFailed && <FailureCard button="RETRY" onPress={retry} style={{ marginHorizontal: 0 }} />}
          {!hasFailed && messages.length === 0 && (
            <EmptyState
              title={needHelpScreen.no_conversation_till_now}
              button="Refresh"
              onPress={retry}
              style={styles.nothing}
            />
          )}
          {isClosed && <Text style={styles.closed}>{CLOSED}</Text>}
        </ScrollView>
      )}
      <Spinner visible={isLoading || isSending} backgroundColor={colors.CLEAR} />
    </View>
  );
}

const Day = ({ name }: { name: string }) => (
  <View style={styles.day}>
    <Text style={styles.dayName}>{name}</Text>
  </View>
);

const styles = StyleSheet.create({
  content: { flexGrow: 1, gap: 12, paddingVertical: 12, paddingHorizontal: 16 },
  entry: { gap: 12 },
  day: { alignItems: 'center', borderBottomWidth: 0.5, borderBottomColor: colors.SEPARATOR_LINE },
  dayName: { ...fonts.IBMPlexSansMedium(12), marginBottom: 6, color: colors.SHERPA_BLUE },
  nothing: { margin: 0 },
  closed: {
    ...fonts.IBMPlexSansMedium(13),
    lineHeight: 19,
    textAlign: 'center',
    color: colors.SHERPA_BLUE,
  },
});
