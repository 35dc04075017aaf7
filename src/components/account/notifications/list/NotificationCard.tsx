/*
 * Draws one notification as a card with two separate touch areas. The content calls `onPress` and
 * the action label calls `onPressAction`; they are siblings, so neither lies inside the other. The
 * card keeps no state, and what a tap does, marking as read included, is up to the parent.
 */
import { StyleSheet, View } from 'react-native';
import { NotificationBellIcon } from '@/components/ui/icons/NotificationBellIcon';
import { Text } from '@/components/ui/Text';
import { colors, fonts, viewStyles } from '@/components/ui/theme';
import { Touchable } from '@/components/ui/Touchable';
import { generateTestID } from '@/helpers/testId';
import type { NotificationRow } from './model';

type NotificationCardProps = {
  row: NotificationRow;
  isUnread: boolean;
  onPress: () => void;
  onPressAction: () => void;
};

export function NotificationCard({ row, isUnread, onPress, onPressAction }: NotificationCardProps) {
  const { title, message, time, action } = row;
  // Empty parts are dropped before joining, and the line break in an older message's time is taken
  // out: an unread 'T' without a message, sent on '11th March \n09:05 AM', reads 'Unread, T, 11th
  // March 09:05 AM'.
  const label = [isUnread && 'Unread', title, message, time.replace('\n', '')].filter(Boolean).join(', ');
  return (
    <View style={[styles.row, isUnread && styles.unread]}>
      <Touchable
        {...generateTestID('button-notification')}
        accessibilityLabel={label}
        onPress={onPress}
        style={styles.content}
      >
        <NotificationBellIcon style={styles.bell} resizeMode="contain" />
        <View style={styles.texts}>
          <Text style={styles.title}>{title}</Text>
          <Text style={styles.message}>{message}</Text>
          <Text style={styles.time}>{time}</Text>
        </View>
      </Touchable>
      <Touchable {...generateTestID(action)} onPress={onPressAction} style={styles.action}>
        <Text style={viewStyles.yellowTextStyle}>{action}</Text>
      </Touchable>
    </View>
  );
}

/**
 * `content` keeps 44 points free at its bottom for the action: 8 below it and 6 of padding above
 * and below its text leave 24 for the text.
 */
const styles = StyleSheet.create({
  row: viewStyles.lightSeparatorStyle,
  unread: { backgroundColor: colors.WHITE },
  // The whole row takes the tap; the action lies on it.
  content: { flexDirection: 'row', gap: 12, paddingHorizontal: 20, paddingTop: 16, paddingBottom: 44 },
  bell: { width: 36, height: 36 },
  texts: { flex: 1 },
  title: { ...fonts.IBMPlexSansSemiBold(15), lineHeight: 22, color: colors.SHERPA_BLUE },
  message: { ...fonts.IBMPlexSansRegular(14), lineHeight: 20, marginTop: 2, color: colors.SHERPA_BLUE },
  time: { ...fonts.IBMPlexSansMedium(12), lineHeight: 18, marginTop: 6, color: colors.TEXT_LIGHT_BLUE },
  action: { position: 'absolute', right: 20, bottom: 8, paddingVertical: 6 },
});
