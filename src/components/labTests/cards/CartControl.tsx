/*
 * Draws one text button whose wording is the cart state itself, and which adds, removes or does
 * nothing depending on that state. It keeps no state, so the wording changes when the parent
 * passes a new one.
 */
import { StyleSheet, type StyleProp, type ViewStyle } from 'react-native';
import { Text } from '@/components/ui/Text';
import { colors, fonts } from '@/components/ui/theme';
import { Touchable } from '@/components/ui/Touchable';
import { diagnostics } from '@/config/strings/labTests';
import { generateTestID } from '@/helpers/testId';
import type { CartState } from './useTestCards';

type CartControlProps = {
  testID: string;
  /** The name of the item. */
  name: string;
  state: CartState;
  onAdd: () => void;
  onRemove: () => void;
  style?: StyleProp<ViewStyle>;
};

/** Puts an item into the lab-test cart or takes it out. */
export function CartControl({ testID, name, state, onAdd, onRemove, style }: CartControlProps) {
  // An item that is already covered keeps its text but loses its handler.
  const isFixed = state === diagnostics.alreadyAdded;
  // Any state other than 'REMOVE' adds, so a new wording for removal has to be handled here too.
  const change = state === 'REMOVE' ? onRemove : onAdd;
  return (
    <Touchable
      {...generateTestID(testID)}
      accessibilityLabel={`${state} ${name}`}
      aria-disabled={isFixed}
      onPress={isFixed ? undefined : change}
      style={[styles.control, style]}
    >
      <Text style={[styles.text, isFixed && styles.fixed]}>{state}</Text>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  control: { justifyContent: 'center', minHeight: 28 },
  text: { ...fonts.IBMPlexSansBold(13), lineHeight: 18, color: colors.TANGERINE_YELLOW },
  fixed: { color: colors.TEXT_LIGHT_BLUE },
});
