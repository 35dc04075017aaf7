/*
 * A counter with a button on either side, for a product that is already in the cart. It holds no
 * count itself: taps go to the callbacks, and the new number comes back through
 * `numberOfItemsInCart`. While the store reports a cart change under way, both buttons ignore
 * taps.
 */
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { useSelector } from 'react-redux';
import { DeleteIconWhite } from '@/components/ui/icons/DeleteIconWhite';
import { MinusIconWhite } from '@/components/ui/icons/MinusIconWhite';
import { PlusIconWhite } from '@/components/ui/icons/PlusIconWhite';
import { Text } from '@/components/ui/Text';
import { colors, fonts } from '@/components/ui/theme';
import { Touchable } from '@/components/ui/Touchable';
import { generateTestID } from '@/helpers/testId';
import { ifKnown } from '@/helpers/text';
import { pharmacyCartSelector } from '@/store/pharmacyCart/slice';

type AddToCartButtonsProps = {
  /** Says to screen readers what is counted. */
  name?: string;
  numberOfItemsInCart: number;
  /**
   * The highest count that can be reached with the plus button; without it there is no limit.
   */
  maxOrderQty?: number;
  addToCart: () => void;
  removeItemFromCart: () => void;
  /** Called in place of `removeItemFromCart` when the last one is removed. */
  removeFromCart: () => void;
  /**
   * Changes only the count, which gets larger type and wider margins.
   */
  isSolidContainer?: boolean;
  containerStyle?: StyleProp<ViewStyle>;
};

/** How many of a product the cart holds, and the ways to change it while no change is on its way. */
export function AddToCartButtons(props: AddToCartButtonsProps) {
  const { name = 'item', numberOfItemsInCart: count, maxOrderQty, isSolidContainer } = props;
  // One flag for the whole cart, so a change to one product holds up the buttons of the others
  // too.
  const isSaving = useSelector(pharmacyCartSelector).serverCartLoading;
  // At a count of 1 the minus becomes a bin, and its tap goes to `removeFromCart`.
  const isLast = count === 1;
  // With a limit of 2, a count of 2 or more is full. That stops only the plus button; the other
  // one still works, so a count above the limit can be brought down.
  const isFull = maxOrderQty !== undefined && count >= maxOrderQty;
  // The buttons take their taps also while they do nothing: the card around them would open the product.
  const LessIcon = isLast ? DeleteIconWhite : MinusIconWhite;
  // Blocked buttons get `aria-disabled` and no `onPress`, rather than being disabled outright, in
  // keeping with the note above.
  return (
    <View style={[styles.box, props.containerStyle]}>
      <Touchable
        {...generateTestID('button-less')}
        accessibilityLabel={
          isLast ? `Remove${ifKnown` ${name}`} from the cart` : `One less${ifKnown` of ${name}`}`
        }
        aria-disabled={isSaving}
        onPress={isSaving ? undefined : isLast ? props.removeFromCart : props.removeItemFromCart}
        style={styles.button}
      >
        <LessIcon style={styles.icon} />
      </Touchable>
      <Text
        {...generateTestID('quantity')}
        role="status"
        style={[styles.count, count > 9 && styles.narrow, isSolidContainer && styles.large]}
      >
        {count}
      </Text>
      <Touchable
        {...generateTestID('button-more')}
        accessibilityLabel={`One more${ifKnown` of ${name}`}`}
        aria-disabled={isSaving || isFull}
        onPress={isSaving || isFull ? undefined : props.addToCart}
        style={[styles.button, isFull && styles.full]}
      >
        <PlusIconWhite style={styles.icon} />
      </Touchable>
    </View>
  );
}

/**
 * `large` stands after `narrow` in the style array, so a solid container keeps its margin of 12
 * even for a count above 9, where `narrow` alone would give 2.
 */
const styles = StyleSheet.create({
  box: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    height: 32,
    borderRadius: 5,
    backgroundColor: '#FC9916',
  },
  button: { width: 30, height: 32, alignItems: 'center', justifyContent: 'center' },
  full: { opacity: 0.3 },
  icon: { width: 14, height: 14, resizeMode: 'contain' },
  count: { ...fonts.IBMPlexSansBold(14), marginHorizontal: 6, color: colors.WHITE },
  narrow: { marginHorizontal: 2 },
  large: { fontSize: 19, marginHorizontal: 12 },
});
