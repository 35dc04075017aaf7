/*
 * Draws one message of the chat in one of two forms. The user's own attachments become a column of
 * file tiles, with their addresses read out of the comment. Everything else is a card with the
 * comment as HTML and the time below it.
 */
import { StyleSheet, View, useWindowDimensions } from 'react-native';
import { HtmlText } from '@/components/ui/HtmlText';
import { BotIconBlue } from '@/components/ui/icons/BotIconBlue';
import { VelorahubIcon } from '@/components/ui/icons/VelorahubIcon';
import { Text } from '@/components/ui/Text';
import { colors, fonts, viewStyles } from '@/components/ui/theme';
import { dateFormatterDDMM } from '@/helpers/dates';
import type { Message } from '../shared/conversations';
import { filesIn } from './model';
import { SentFile } from './SentFile';

/** A message: the user's own on the right, those of others on the left. */
export function MessageItem({ message }: { message: Message }) {
  const { width } = useWindowDimensions();
  const { comment, commenterTypeV2, createdTime, isAttachment } = message;
  const isOwn = commenterTypeV2 === 'END_USER';
  if (isOwn && isAttachment)
    return (
      <View style={styles.files}>
        {filesIn(message).map((address) => (
          <SentFile key={address} address={address} />
        ))}
      </View>
    );
  // Links are switched on only in messages from neither the user nor an agent: END_USER and AGENT
  // both make hasLinks false, another type makes it true.
  const isAgent = commenterTypeV2 === 'AGENT';
  const Avatar = isAgent ? BotIconBlue : VelorahubIcon;
  // The HTML is laid out for 70% of the window, so for 280 on a width of 400.
  return (
    <View style={[styles.row, isOwn && styles.ownRow]}>
      {!isOwn && <Avatar resizeMode="contain" style={styles.avatar} />}
      <View style={[styles.card, isOwn && styles.ownCard]}>
        <HtmlText html={comment ?? ''} contentWidth={width * 0.7} hasLinks={!isOwn && !isAgent} />
        {!!createdTime && <Text style={styles.time}>{dateFormatterDDMM(createdTime, 'h:mm A')}</Text>}
      </View>
    </View>
  );
}

/**
 * The uneven padding holds the cards off the opposite edge: 32 on the right for others, 40 on the
 * left for the user.
 */
const styles = StyleSheet.create({
  files: { alignItems: 'flex-end', gap: 8 },
  row: { flexDirection: 'row', alignItems: 'flex-start', gap: 8, paddingRight: 32 },
  ownRow: { justifyContent: 'flex-end', paddingLeft: 40, paddingRight: 0 },
  avatar: { width: 32, height: 32 },
  card: { ...viewStyles.cardViewStyle, flexShrink: 1, padding: 12 },
  ownCard: { backgroundColor: colors.BUBBLE_GREEN },
  time: { ...fonts.IBMPlexSansRegular(11), marginTop: 4, textAlign: 'right', color: colors.TEXT_LIGHT_BLUE },
});
