/*
 * Puts the chat of one enquiry together and decides which parts the user sees. The conversation
 * comes first: its ticket and latest answer drive the feedback question, and its retry reloads the
 * messages once a comment has arrived. The draft and the feedback then settle what stands at the
 * foot, be it a banner, the field or the feedback panel.
 */
import { useIsFocused, useNavigation, useRoute, type RouteProp } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import type { StackNavigation } from '@/common/navigation';
import { Header } from '@/components/ui/Header';
import { KeyboardRoom } from '@/components/ui/KeyboardRoom';
import { ScrollView } from '@/components/ui/ScrollView';
import { viewStyles } from '@/components/ui/theme';
import { useBackPress } from '@/components/ui/useBackPress';
import { navigateToHome } from '@/helpers/navigation';
import { AttachmentSheet } from '../ticketForm/AttachmentSheet';
import { ComposeBar } from './ComposeBar';
import { FeedbackPanel, Thanks } from './FeedbackPanel';
import { MessageList } from './MessageList';
import type { HelpChatParams } from './params';
import { StateBanner } from './StateBanner';
import { TicketSummary } from './TicketSummary';
import { useComment } from './useComment';
import { useConversation } from './useConversation';
import { useFeedback } from './useFeedback';

/** What the user and the help desk have written to each other about an enquiry. */
export function HelpChatScreen() {
  const { params = {} } = useRoute<RouteProp<{ Screen: HelpChatParams | undefined }>>();
  // Another enquiry may take the place of this one: what is written here must not go there.
  return <HelpChat key={params.ticket?.id} params={params} />;
}

function HelpChat({ params }: { params: HelpChatParams }) {
  const navigation = useNavigation<StackNavigation>();
  const conversation = useConversation(params);
  const { ticket, state } = conversation;
  const feedback = useFeedback(conversation);
  const draft = useComment(ticket.id ?? '', conversation.retry);
  const isClosed = state === 'CLOSED';
  // A begun draft wins over the question. On a resolved ticket with feedback offered, an empty
  // draft gives the panel alone, while text already typed keeps the banner and the field.
  const asksForFeedback = feedback.isOffered && !draft.isWriting;

  // With no screen beneath there is nothing to pop, so home is opened instead.
  const leave = (screens = 1) => (navigation.canGoBack() ? navigation.pop(screens) : navigateToHome());
  // A level of 0 also becomes 1 here, so going back closes at least one screen.
  const goBack = () => leave(params.level || 1);
  useBackPress(useIsFocused(), goBack);

  // The skip is not awaited: the user leaves at once, and a failure to send it is only logged.
  function skipFeedback() {
    feedback.skip();
    params.onComeBack?.(true);
    leave();
  }

  return (
    <View style={viewStyles.container}>
      <KeyboardRoom style={viewStyles.container}>
        <Header title="HELP" leftIcon="backArrow" onPressLeftIcon={goBack} />
        <TicketSummary ticket={ticket} />
        <MessageList
          conversation={conversation}
          isClosed={isClosed}
          isSending={draft.isSending || feedback.isSending}
        />
        {/* Above the keyboard of a small phone there is not room for all of it. */}
        <ScrollView style={styles.foot}>
          {!asksForFeedback && <StateBanner state={state} />}
          {asksForFeedback && <FeedbackPanel feedback={feedback} onSkip={skipFeedback} />}
          {feedback.thanksFor && <Thanks score={feedback.thanksFor} />}
          {!asksForFeedback && !isClosed && <ComposeBar draft={draft} />}
        </ScrollView>
      </KeyboardRoom>
      <AttachmentSheet attachments={draft.attachments} />
    </View>
  );
}

/**
 * A React Native scroll view grows by default; without this the foot would compete with the
 * messages for free room.
 */
const styles = StyleSheet.create({ foot: { flexGrow: 0 } });
