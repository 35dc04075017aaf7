/*
 * Tells the user, as an alert, that loading failed and offers a button to try again. It holds no
 * state and loads nothing itself: the press goes straight to the caller's `onPress`, and the
 * caller also decides when the card appears and goes.
 */
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { Button } from '@/components/ui/Button';
import { LowNetworkIcon } from '@/components/ui/icons/LowNetworkIcon';
import { News } from '@/components/ui/News';
import { Text } from '@/components/ui/Text';
import { colors, fonts, viewStyles } from '@/components/ui/theme';
import { common } from '@/config/strings/common';

/** The page could not be loaded. */
export function LowNetworkCard({ onPress }: { onPress: () => void }) {
  // The button is sized by the window: in one of 400 by 800 it is 140 wide and 40 high. The hook
  // keeps this right when the window turns or is resized.
  const { width, height } = useWindowDimensions();
  return (
    <News role="alert" style={viewStyles.pageCard}>
      <View style={styles.row}>
        <LowNetworkIcon resizeMode="contain" style={styles.picture} />
        <View style={styles.words}>
          <Text style={styles.heading}>{common.couldNotLoadText}</Text>
          <Text style={styles.text}>{common.lowNetworkText}</Text>
        </View>
      </View>
      <Button
        title="RETRY"
        onPress={onPress}
        style={[styles.button, { width: 0.35 * width, height: 0.05 * height }]}
      />
    </News>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 16 },
  picture: { width: 72, height: 72 },
  words: { flex: 1, gap: 6 },
  heading: { ...fonts.IBMPlexSansMedium(17), lineHeight: 24, color: colors.SHERPA_BLUE },
  text: { ...fonts.IBMPlexSansRegular(12), lineHeight: 17, color: colors.SHERPA_BLUE, opacity: 0.7 },
  button: { alignSelf: 'flex-end', marginTop: 12 },
});
