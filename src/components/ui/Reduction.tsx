import { StyleSheet, type StyleProp, type TextStyle } from 'react-native';
import { OldPrice } from './OldPrice';
import { readable } from './readable';
import { Text } from './Text';
import { fonts } from './theme';

type ReductionProps = {
  /** Stands before the old price, and is not struck out: "MRP ". */
  label?: string;
  /** The old price, as helpers/money writes it. */
  from: string;
  /** How much less it is now: "12% off". */
  discount?: string;
  isInBrackets?: boolean;
  style?: StyleProp<TextStyle>;
};

/** Beside a price or within its text: what it is reduced from, and by how much. */
export const Reduction = ({ label, from, discount, isInBrackets, style }: ReductionProps) => (
  <Text style={[styles.reduction, style]}>
    {label}
    {isInBrackets && '('}
    <OldPrice testID="slashedPrice">{from}</OldPrice>
    {isInBrackets && ')'}
    {!!discount && ' '}
    {!!discount && (
      <Text testID="discount" style={styles.discount}>
        {discount.replace(' ', '\u00a0')}
      </Text>
    )}
  </Text>
);

const styles = StyleSheet.create({
  reduction: { ...fonts.IBMPlexSansRegular(12), lineHeight: 18, color: readable.faded },
  discount: { ...fonts.IBMPlexSansMedium(12), color: readable.green },
});
