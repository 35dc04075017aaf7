import { StyleSheet, type StyleProp, type TextStyle } from 'react-native';
import { OldPrice } from './OldPrice';
import { Text } from './Text';
import { colors, fonts } from './theme';

type ReductionProps = {
  /** Stands before the old price, and is not struck out: "MRP ". */
  label?: string;
  /** The old price, as helpers/money writes it. */
  from: string;
  /** How much less it is now: "12% off". */
  discount?: string;
  /** Around the old price, struck out with it or not. */
  brackets?: 'struck' | 'plain';
  size?: number;
  /** Names the discount for tests, where its words don't. */
  discountID?: string;
  style?: StyleProp<TextStyle>;
};

/** Beside a price or within its text: what it is reduced from, and by how much. */
export const Reduction = ({
  label,
  from,
  discount,
  brackets,
  size = 12,
  discountID,
  style,
}: ReductionProps) => (
  <Text style={[fonts.IBMPlexSansRegular(size), styles.reduction, style]}>
    {label}
    {brackets === 'plain' && '('}
    <OldPrice>{brackets === 'struck' ? `(${from})` : from}</OldPrice>
    {brackets === 'plain' && ')'}
    {!!discount && ' '}
    {!!discount && (
      <Text testID={discountID} style={[fonts.IBMPlexSansMedium(size), styles.discount]}>
        {discount.replace(' ', '\u00a0')}
      </Text>
    )}
  </Text>
);

const styles = StyleSheet.create({
  reduction: { lineHeight: 18, color: colors.TEXT_LIGHT_BLUE },
  discount: { color: colors.APP_GREEN },
});
