/*
 * Draws a minus, the count and a plus. A press only reports the wish to its parent through
 * `changeItemQuantity`; the count is a prop and stays as it is until the parent passes another.
 * While the cart is being saved both buttons are blocked, so a second change cannot start from a
 * count that is about to be replaced.
 */
import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { MinusOrange } from '@/components/ui/icons/MinusOrange';
import { PlusOrange } from '@/components/ui/icons/PlusOrange';
import { pharmaColors } from '@/components/ui/pharmaColors';
import { Text } from '@/components/ui/Text';
import { colors, fonts } from '@/components/ui/theme';
import { Touchable } from '@/components/ui/Touchable';
import { generateTestID } from '@/helpers/testId';
import { ifKnown } from '@/helpers/text';
import { pharmacyCartSelector } from '@/store/pharmacyCart/slice';

type CartQuantityButtonsProps = {
  /** Says to screen readers what is counted. */
  name: string;
  numberOfItemsInCart: number;
  /** 0 for no limit. */
  maxOrderQty: number;
  /**
   * Gets the direction, not the new quantity; working that out is up to the caller.
   */
  changeItemQuantity: (change: 'add' | 'subtract') => void;
  disableButtons: boolean;
};

/** How many of an item the cart holds, as the back end has it, and the ways to change that down to one. */
export function CartQuantityButtons(props: CartQuantityButtonsProps) {
  const { name, numberOfItemsInCart: count, maxOrderQty, disableButtons, changeItemQuantity } = props;
  // This flag belongs to the whole cart, so saving one item blocks the buttons of the others too.
  const isSaving = useSelector(pharmacyCartSelector).serverCartLoading;
  // One is the floor here, so this button cannot remove an item.
  const isLeast = disableButtons || count <= 1;
  // With a limit of 5, plus works at 4 and stops at 5. Without the check for more than 0, "no
  // limit" would block every count.
  const isFull = disableButtons || (maxOrderQty > 0 && count >= maxOrderQty);
  // Saving disables the buttons but does not fade them, so they don't flicker with each change;
  // only a limit or `disableButtons` does. The touch areas reach outwards by 10 but not towards
  // the count.
  return (
    <View style={styles.box}>
      <Touchable
        {...generateTestID('button-minus')}
        accessibilityLabel={`One less${ifKnown` of ${name}`}`}
        aria-disabled={isSaving || isLeast}
        disabled={isSaving || isLeast}
        hitSlop={{ top: 10, bottom: 10, left: 10 }}
        onPress={() => changeItemQuantity('subtract')}
        style={[styles.button, isLeast && styles.faded]}
      >
        <MinusOrange style={styles.icon} />
      </Touchable>
      <Text role="status" style={styles.count}>
        {count}
      </Text>
      <Touchable
        {...generateTestID('button-plus')}
        accessibilityLabel={`One more${ifKnown` of ${name}`}`}
        aria-disabled={isSaving || isFull}
        disabled={isSaving || isFull}
        hitSlop={{ top: 10, bottom: 10, right: 10 }}
        onPress={() => changeItemQuantity('add')}
        style={[styles.button, isFull && styles.faded]}
      >
        <PlusOrange style={styles.icon} />
      </Touchable>
    </View>
  );
}

const styles = StyleSheet.create({
  box: {
    flexDirection: 'row',
    alignItems: 'center',
    borderWidth: 1,
    borderRadius: 5,
    borderColor: pharmaColors.defaultBorderColor,
  },
  button: { width: 32, height: 32, alignItems: 'center', justifyContent: 'center' },
  faded: { opacity: 0.6 },
  icon: { width: 16, height: 16, resizeMode: 'contain' },
  count: {
    ...fonts.IBMPlexSansSemiBold(14),
    minWidth: 24,
    textAlign: 'center',
    color: colors.SHERPA_BLUE,
  },
});
