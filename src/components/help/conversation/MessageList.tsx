/*
 * Shows the messages under headings for their days, or a spinner while they load or something is
 * being sent. The scroll view is taken away during that wait and mounted afresh afterwards, and
 * its size and layout callbacks then jump to the end. Pulling down and the Refresh button of an
 * empty list both call the conversation's retry.
 */
import { useRef, type ComponentRef } from 'react';
import { RefreshControl, StyleSheet, View } from 'react-native';
import { Reload } from '@/components/ui/icons/Reload';
import { ScrollView } from '@/components/ui/ScrollView';
import { Spinner } from '@/components/ui/Spinner';
import { Text } from '@/components/ui/Text';
import { colors, fonts, viewStyles } from '@/components/ui/theme';
import { Touchable } from '@/components/ui/Touchable';
import { needHelpScreen } from '@/config/strings/help';
import { generateTestID } from '@/helpers/testId';
import { withMonths } from '../shared/months';
import { MessageItem } from './MessageItem';
import type { Conversation } from './useConversation';

const CLOSED =
  'This ticket is closed. If your issue is not resolved as per your satisfaction, please raise a new ticket.';

/**
 * isSending covers a comment as well as feedback, and either hides the list.
 */
type MessageListProps = { conversation: Conversation; isClosed: boolean; isSending: boolean };

/** The messages, the newest at the bottom, which it keeps in sight. */
export function MessageList({ conversation, isClosed, isSending }: MessageListProps) {
  const { messages, retry } = conversation;
  const isWaiting = conversation.isLoading || isSending;
  // Null while the spinner has replaced the list, hence the optional call in showEnd.
  const list = useRef<ComponentRef<typeof ScrollView>>(null);
  const showEnd = () => list.current?.scrollToEnd({ animated: false });
  // withMonths is given a format with the day in it, so its month serves as a heading such as 4
  // May 2025; an entry without one gets no heading. A message without an id is keyed by its
  // position.
  return (
    <View style={viewStyles.container}>
      {!isWaiting && (
        <ScrollView
          ref={list}
          onContentSizeChange={showEnd}
          // What is asked below the messages takes some of their room.
          onLayout={showEnd}
          refreshControl={<RefreshControl refreshing={false} onRefresh={retry} />}
          keyboardDismissMode="on-drag"
          contentContainerStyle={styles.content}
        >
          {withMonths(messages, ({ createdTime }) => createdTime, 'D MMMM YYYY').map(
            ({ item, month: day }, at) => (
              <View key={item.id ?? at} style={styles.entry}>
                {!!day && <Day name={day} />}
                <MessageItem message={item} />
              </View>
            ),
          )}
          {messages.length === 0 && <Nothing onRefresh={retry} />}
          {isClosed && <Text style={styles.closed}>{CLOSED}</Text>}
        </ScrollView>
      )}
      <Spinner visible={isWaiting} backgroundColor={colors.CLEAR} />
    </View>
  );
}

const Day = ({ name }: { name: string }) => (
  <View style={styles.day}>
    <Text style={styles.dayName}>{name}</Text>
  </View>
);

/**
 * Also appears when the first load has failed, since the conversation has no messages then either;
 * Refresh is a way to try again.
 */
const Nothing = ({ onRefresh }: { onRefresh: () => void }) => (
  <View style={styles.nothing}>
    <Text style={styles.words}>{needHelpScreen.no_conversation_till_now}</Text>
    <Touchable {...generateTestID('button-refresh')} onPress={onRefresh} style={styles.refresh}>
      <Reload style={styles.reload} />
      <Text style={viewStyles.yellowTextStyle}>Refresh</Text>
    </Touchable>
  </View>
);

/**
 * The content fills at least the whole height of the list, which lets Nothing grow inside it and
 * centre its words there.
 */
const styles = StyleSheet.create({
  content: { flexGrow: 1, gap: 12, paddingVertical: 12, paddingHorizontal: 20 },
  entry: { gap: 12 },
  day: { alignItems: 'center', borderBottomWidth: 0.5, borderBottomColor: colors.SEPARATOR_LINE },
  dayName: { ...fonts.IBMPlexSansMedium(12), marginBottom: 6, color: colors.SHERPA_BLUE },
  nothing: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', gap: 12 },
  words: { ...fonts.IBMPlexSansMedium(14), color: colors.SHERPA_BLUE },
  refresh: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  reload: { width: 18, height: 18 },
  closed: {
    ...fonts.IBMPlexSansMedium(13),
    lineHeight: 19,
    textAlign: 'center',
    color: colors.SHERPA_BLUE,
  },
});
