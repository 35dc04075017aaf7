import { StyleSheet, View } from 'react-native';
import { OffersIcon } from '@/components/ui/icons/OffersIcon';
import { Text } from '@/components/ui/Text';
import { colors, fonts } from '@/components/ui/theme';
import { generateTestID } from '@/helpers/testId';

type OfferLineProps = {
  text?: string | null;
  /** The most lines that it takes. */
  lines?: number;
  /** Otherwise the text names itself. */
  testID?: string;
};

/** One offer for a way to pay, such as a cashback. */
export function OfferLine({ text, lines, testID = text ?? '' }: OfferLineProps) {
  if (!text) return null;
  return (
    <View style={styles.row}>
      <OffersIcon style={styles.icon} />
      <Text {...generateTestID(testID)} numberOfLines={lines} style={styles.text}>
        {text}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  icon: { width: 16, height: 16 },
  text: { ...fonts.IBMPlexSansMedium(12), flexShrink: 1, lineHeight: 16, color: colors.APP_GREEN },
});
