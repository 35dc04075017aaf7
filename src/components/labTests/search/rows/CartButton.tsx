/*
 * Draws the cart button of a result row from the state that `useCartState` gives, which is also
 * its visible text. The button keeps no state of its own: a press calls the parent, and the
 * changed cart brings the new state back.
 */
import { StyleSheet } from 'react-native';
import { Text } from '@/components/ui/Text';
import { colors, fonts } from '@/components/ui/theme';
import { Touchable } from '@/components/ui/Touchable';
import { diagnostics } from '@/config/strings/labTests';
import type { useCartState } from './useCartState';

type CartButtonProps = {
  /** The name of the test. */
  name: string;
  state: ReturnType<typeof useCartState>;
  /** The test cannot join the order in change. */
  isBlocked: boolean;
  onAdd: () => void;
  onRemove: () => void;
};

export function CartButton({ name, state, isBlocked, onAdd, onRemove }: CartButtonProps) {
  const isAdd = state === 'ADD';
  // A blocked test that is already in the cart can still be removed: the block applies to "ADD",
  // not to "REMOVE".
  const isFixed = state === diagnostics.alreadyAdded || (isAdd && isBlocked);
  return (
    <Touchable
      testID="cartButton"
      accessibilityLabel={`${state} ${name}`}
      aria-disabled={isFixed}
      onPress={isFixed ? undefined : isAdd ? onAdd : onRemove}
      style={[styles.button, isAdd && styles.add]}
    >
      <Text style={[styles.text, isAdd && styles.addText]}>{state}</Text>
    </Touchable>
  );
}

/**
 * The automatic left margin pushes the button to the right end of the row, even when no tag or
 * ribbon stands before it.
 */
const styles = StyleSheet.create({
  button: {
    alignItems: 'center',
    justifyContent: 'center',
    width: 80,
    minHeight: 32,
    marginLeft: 'auto',
    borderWidth: 1,
    borderColor: colors.TANGERINE_YELLOW,
    borderRadius: 8,
    backgroundColor: colors.TANGERINE_YELLOW,
  },
  add: { backgroundColor: colors.WHITE },
  text: { ...fonts.IBMPlexSansBold(12), lineHeight: 16, textAlign: 'center', color: colors.WHITE },
  addText: { color: colors.TANGERINE_YELLOW },
});
