import { StyleSheet, View } from 'react-native';
import { Text } from '@/components/ui/Text';
import { colors, getTextStyle } from '@/components/ui/theme';
import { failures } from '@/config/strings/failures';

/** Stands in a tab whose screen this version does not have. */
export function NotYetAvailable({ label }: { label: string }) {
  return (
    <View style={styles.screen}>
      <Text role="heading" aria-level={1} style={styles.title}>
        {label}
      </Text>
      <Text style={styles.text}>{failures.pageInPreparation}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  screen: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    padding: 32,
    backgroundColor: colors.WHITE,
  },
  title: getTextStyle('SB', 18, colors.LIGHT_BLUE, 1, 28),
  text: { ...getTextStyle('R', 14, colors.LIGHT_BLUE, 1, 22), marginTop: 8, textAlign: 'center' },
});
