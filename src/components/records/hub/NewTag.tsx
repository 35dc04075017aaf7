/*
 * Draws a red pill with white text, "New" unless the caller passes something else such as "3 New";
 * the radius of 10 is half the height, which rounds the ends fully.
 */
import { StyleSheet, View } from 'react-native';
import { Text } from '@/components/ui/Text';
import { colors, fonts } from '@/components/ui/theme';

/** Marks a row that holds new records. */
export const NewTag = ({ text = 'New' }: { text?: string }) => (
  <View style={styles.tag}>
    <Text style={styles.text}>{text}</Text>
  </View>
);

const styles = StyleSheet.create({
  tag: {
    alignItems: 'center',
    justifyContent: 'center',
    height: 20,
    paddingHorizontal: 8,
    borderRadius: 10,
    backgroundColor: colors.APP_RED,
  },
  text: { ...fonts.IBMPlexSansMedium(12), color: colors.WHITE },
});
