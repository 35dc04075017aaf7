/*
 * Draws a centred message with one button beneath it; the caller supplies both texts and what a
 * press does. The role "alert" marks the message as important for screen readers.
 */
import { StyleSheet, View } from 'react-native';
import { Button } from '@/components/ui/Button';
import { Text } from '@/components/ui/Text';
import { colors, fonts } from '@/components/ui/theme';

type WayOnProps = { text: string; button: string; onPress: () => void };

/** What keeps the user from going on, and what to do about it. */
export const WayOn = ({ text, button, onPress }: WayOnProps) => (
  <View style={styles.area}>
    <Text role="alert" style={styles.text}>
      {text}
    </Text>
    <Button title={button} onPress={onPress} />
  </View>
);

const styles = StyleSheet.create({
  area: { gap: 14, padding: 16 },
  text: { ...fonts.IBMPlexSansMedium(14), lineHeight: 20, textAlign: 'center', color: colors.SHERPA_BLUE },
});
