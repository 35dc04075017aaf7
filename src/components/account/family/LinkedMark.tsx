/*
 * Draws the small icon with the word LINKED that stands below the photo of a linked member. It
 * takes no touches itself, so a tap on it still opens the card beneath.
 */
import { StyleSheet, View } from 'react-native';
import { SecondaryUHIDIconBlue } from '@/components/ui/icons/SecondaryUHIDIconBlue';
import { Text } from '@/components/ui/Text';
import { colors, fonts } from '@/components/ui/theme';

export const LinkedMark = () => (
  // Leaves its taps to the card.
  <View pointerEvents="none" style={styles.mark}>
    <SecondaryUHIDIconBlue style={styles.icon} resizeMode="contain" />
    <Text style={styles.text}>LINKED</Text>
  </View>
);

const styles = StyleSheet.create({
  mark: { alignItems: 'center' },
  icon: { width: 24, height: 24 },
  text: { ...fonts.IBMPlexSansSemiBold(11), lineHeight: 14, color: colors.SHERPA_BLUE },
});
