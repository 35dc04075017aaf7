/*
 * Shows the notice that the link was copied; when it comes and goes is up to the parent that
 * mounts it.
 */
import { StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { News } from '@/components/ui/News';
import { Text } from '@/components/ui/Text';
import { colors, fonts } from '@/components/ui/theme';

const COPIED = 'Link Copied';

export function LinkCopiedToast() {
  // The inset keeps the card clear of the system's area at the bottom: with an inset of 34 the
  // margin is 12 + 34 = 46, without one just 12.
  const { bottom } = useSafeAreaInsets();
  return (
    <News role="alert" style={[styles.card, { marginBottom: 12 + bottom }]}>
      <Text style={styles.text}>{COPIED}</Text>
    </News>
  );
}

const styles = StyleSheet.create({
  card: {
    alignItems: 'center',
    marginHorizontal: 20,
    padding: 14,
    borderRadius: 10,
    backgroundColor: colors.APP_GREEN,
  },
  text: { ...fonts.IBMPlexSansSemiBold(14), color: colors.WHITE },
});
