/*
 * Shows an optional message above a button that lets the user go on. The message has the alert
 * role; without a text, or with an empty one, only the button is drawn.
 */
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { generateTestID } from '@/helpers/testId';
import { Button } from './Button';
import { Text } from './Text';
import { colors, fonts } from './theme';

type WayOnProps = { text?: string; button: string; onPress: () => void; style?: StyleProp<ViewStyle> };

/** Tells what went wrong, if it did, and what the user can do now. */
export const WayOn = ({ text, button, onPress, style }: WayOnProps) => (
  <View style={[styles.area, style]}>
    {!!text && (
      <Text {...generateTestID(text)} role="alert" style={styles.text}>
        {text}
      </Text>
    )}
    <Button title={button} onPress={onPress} />
  </View>
);

/**
 * The gap lies only between two children, so a button without a message has no extra space above
 * it.
 */
const styles = StyleSheet.create({
  area: { gap: 16, margin: 20 },
  text: { ...fonts.IBMPlexSansMedium(15), lineHeight: 22, textAlign: 'center', color: colors.SHERPA_BLUE },
});
