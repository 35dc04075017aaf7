/*
 * Offers two number fields for the ends of a price range. The parent owns both texts, and each
 * accepted edit reports the whole pair, with the other end as it stands.
 */
import { StyleSheet, View } from 'react-native';
import { TextInput } from '@/components/ui/Text';
import { colors, fonts } from '@/components/ui/theme';
import { generateTestID } from '@/helpers/testId';

/**
 * The ends are texts, so that an emptied field can be told from 0.
 */
export type RangeProps = {
  low: string;
  high: string;
  onChange: (ends: readonly [string, string]) => void;
};

/**
 * The empty text passes, or a field could not be cleared; '1x' is refused as a whole.
 */
const isWhole = (text: string) => /^\d*$/.test(text);

/** The lowest and the highest price. */
export function PriceRange({ low, high, onChange }: RangeProps) {
  // A refused text calls no onChange, so the field keeps its old value. With '200' and '500' held,
  // '300' in the first field reports ['300', '500'].
  const field = (
    name: string,
    label: string,
    value: string,
    endsWith: (text: string) => [string, string],
  ) => (
    <TextInput
      {...generateTestID(`textInput-${name}`)}
      accessibilityLabel={label}
      placeholder={name}
      placeholderTextColor={colors.searchAreaPlaceholderTextColor}
      keyboardType="number-pad"
      value={value}
      onChangeText={(text) => isWhole(text) && onChange(endsWith(text))}
      style={styles.field}
    />
  );
  return (
    <View style={styles.row}>
      {field('Min', 'Lowest price', low, (text) => [text, high])}
      {field('Max', 'Highest price', high, (text) => [low, text])}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 10, paddingTop: 8 },
  field: {
    ...fonts.IBMPlexSansMedium(14),
    flex: 1,
    minWidth: 0,
    height: 44,
    paddingHorizontal: 8,
    borderWidth: 1,
    borderRadius: 5,
    borderColor: colors.SEPARATOR_LINE,
    textAlign: 'center',
    color: colors.SHERPA_BLUE,
  },
});
