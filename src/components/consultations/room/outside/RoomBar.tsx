/*
 * Draws a strip from the latest news that a covered consult room has put in the store of `./news`,
 * and draws nothing while that store is empty. The text with its hint is one touchable that runs
 * `news.open`; END CALL is a second one beside it, present only when the news carries `endCall`.
 * The bar keeps no state: it renders anew when the store changes or its screen gains or loses the
 * focus.
 */
import { useIsFocused } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import { News } from '@/components/ui/News';
import { Text } from '@/components/ui/Text';
import { colors, fonts } from '@/components/ui/theme';
import { Touchable } from '@/components/ui/Touchable';
import { useRoomNews } from './news';

/** On every screen over an open consult room: what goes on there, and the way back. */
export function RoomBar() {
  const isInFront = useIsFocused();
  const news = useRoomNews();
  // Both hooks must run before this return, since React needs the same hooks at each render. The
  // focus check keeps bars on screens further down the stack from drawing the same news again.
  if (!news || !isInFront) return null;
  return (
    <View style={styles.bar}>
      <News role="status" says={news.text} style={styles.words}>
        <Touchable testID="button-openRoom" onPress={news.open}>
          <Text numberOfLines={2} style={styles.text}>
            {news.text}
          </Text>
          <Text style={styles.hint}>{news.hint ?? 'Tap to open the consult room'}</Text>
        </Touchable>
      </News>
      {news.endCall && (
        <Touchable testID="button-endCallOutside" onPress={news.endCall} style={styles.end}>
          <Text style={styles.endText}>END CALL</Text>
        </Touchable>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    minHeight: 52,
    paddingHorizontal: 16,
    paddingVertical: 6,
    backgroundColor: colors.BUTTON_TEAL_BLUE,
  },
  words: { flex: 1 },
  text: { ...fonts.IBMPlexSansSemiBold(14), lineHeight: 19, color: colors.WHITE },
  hint: { ...fonts.IBMPlexSansMedium(12), lineHeight: 17, color: colors.WHITE },
  end: { borderRadius: 6, paddingHorizontal: 12, paddingVertical: 8, backgroundColor: colors.REFUND_TEXT },
  endText: { ...fonts.IBMPlexSansSemiBold(12), color: colors.WHITE },
});
