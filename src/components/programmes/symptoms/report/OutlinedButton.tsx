/*
 * Draws a small button with a yellow border, its title also serving as the accessibility label.
 */
import { StyleSheet } from 'react-native';
import { Text } from '@/components/ui/Text';
import { colors, viewStyles } from '@/components/ui/theme';
import { Touchable } from '@/components/ui/Touchable';

type OutlinedButtonProps = { title: string; onPress: () => void };

export const OutlinedButton = ({ title, onPress }: OutlinedButtonProps) => (
  <Touchable accessibilityLabel={title} onPress={onPress} style={styles.button}>
    <Text style={[viewStyles.yellowTextStyle, styles.title]}>{title}</Text>
  </Touchable>
);

/**
 * In a column the button sits at the right end and is only as wide as its title needs.
 */
const styles = StyleSheet.create({
  title: { fontSize: 12 },
  button: {
    alignSelf: 'flex-end',
    alignItems: 'center',
    paddingVertical: 6,
    paddingHorizontal: 8,
    borderWidth: 1,
    borderRadius: 8,
    borderColor: colors.APP_YELLOW,
  },
});
