/*
 * Slides up a sheet that suggests a larger quantity of a product, lets the user step it up or down
 * and hands the result to the cart. The nudge brings the product along with the functions to close
 * the sheet and to set the quantity; without a nudge nothing is rendered. The sheet's own state is
 * just the chosen number. One event goes out when it appears and another when the user accepts.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Button } from '@/components/ui/Button';
import { PhrCloseIcon } from '@/components/ui/icons/PhrCloseIcon';
import { Overlay } from '@/components/ui/Overlay';
import { Text } from '@/components/ui/Text';
import { colors, fonts, viewStyles } from '@/components/ui/theme';
import { Touchable, TouchArea } from '@/components/ui/Touchable';
import { useWindowEdges } from '@/components/ui/windowEdges';
import { generateTestID } from '@/helpers/testId';
import type { CartActions } from '../cart/useCartActions';
import { nudgeFollowed, nudgeShown } from './events';

/**
 * Minus is off from here down. The starting quantity is not raised to it: with a maximum of 1 the
 * sheet opens at 1 and both signs are off.
 */
const SMALLEST = 2;

type Nudge = NonNullable<CartActions['nudge']>;

/** Recommends a month's supply of what was just put into the cart. */
export const SuggestedQuantityNudge = ({ nudge }: { nudge: CartActions['nudge'] }) =>
  nudge ? <Sheet key={nudge.product.sku} {...nudge} /> : null;

/**
 * The sku is its key, so a nudge for another product mounts a new sheet, which works out its own
 * starting quantity and reports itself as shown again.
 */
function Sheet({ product, close, setQuantity }: Nudge) {
  const { suggestedQty, packForm } = product;
  const { bottom } = useWindowEdges();
  // A maximum of 0, or none, falls back to the suggestion. With 30 suggested and at most 10
  // allowed, the sheet opens at 10; with no maximum it opens at 30. Either way plus starts out
  // switched off, since the quantity is already at its upper end.
  const most = product.item.maxOrderQty || suggestedQty;
  const [quantity, setChosen] = useState(Math.min(suggestedQty, most));
  // An effect event reads the current product without being a dependency, so the empty list holds
  // and a re-render with a new product object does not report the sheet twice.
  const tellShown = useEffectEvent(() => nudgeShown(product));
  useEffect(() => tellShown(), []);

  // Closes first, so the sheet does not stay up while the cart is being written. Nothing waits for
  // setQuantity, so the event goes out whatever becomes of the write and finds the cart as the
  // store has it at that moment.
  function add() {
    close();
    void setQuantity(product, quantity);
    nudgeFollowed(product.sku, quantity);
  }

  // The sheet is itself a touch area that closes on a tap, so a control placed in it has to take
  // its own taps. Its bottom padding grows with the window's edge: an edge of 34 gives 32 + 34 =
  // 66.
  return (
    <Overlay
      darkness={0.3}
      name="Suggested quantity"
      onClose={close}
      animationType="slide"
      style={styles.layer}
    >
      <TouchArea opacity={1} onPress={close} style={[styles.sheet, { paddingBottom: 32 + bottom }]}>
        <View style={styles.head}>
          <Text style={styles.title}>Recommended for monthly purchase</Text>
          <Touchable {...generateTestID('button-closeNudge')} accessibilityLabel="Close" onPress={close}>
            <PhrCloseIcon style={styles.cross} />
          </Touchable>
        </View>
        <Text style={styles.text}>
          It is recommended that you to buy{' '}
          <Text style={styles.bold}>{`${suggestedQty} ${packForm || 'item'}s`}</Text> and stock this medicine
          for the next 30 days
        </Text>
        <View style={styles.stepper}>
          <Step
            sign="-"
            name="One less"
            isOff={quantity <= SMALLEST}
            onPress={() => setChosen(quantity - 1)}
          />
          <Text {...generateTestID('nudgeQuantity')} role="status" style={styles.quantity}>
            {quantity}
          </Text>
          <Step sign="+" name="One more" isOff={quantity >= most} onPress={() => setChosen(quantity + 1)} />
        </View>
        <Button title={`Add ${quantity} ${packForm || 'Item'}(s)`} testID="nudgeAdd" onPress={add} />
      </TouchArea>
    </Overlay>
  );
}

type StepProps = { sign: string; name: string; isOff: boolean; onPress: () => void };

const Step = ({ sign, name, isOff, onPress }: StepProps) => (
  <Touchable
    {...generateTestID(`button-${sign}`)}
    accessibilityLabel={name}
    aria-disabled={isOff}
    // It takes the tap in any case: the sheet around it would close.
    onPress={isOff ? undefined : onPress}
    style={styles.step}
  >
    <Text style={[styles.sign, isOff && styles.offSign]}>{sign}</Text>
  </Touchable>
);

const styles = StyleSheet.create({
  layer: { justifyContent: 'flex-end', alignItems: 'stretch' },
  sheet: {
    ...viewStyles.sheet,
    gap: 16,
    padding: 20,
  },
  head: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 4 },
  cross: { width: 18, height: 18, resizeMode: 'contain' },
  // As large as one line of a narrow phone allows.
  title: { ...fonts.IBMPlexSansSemiBold(15), flexShrink: 1, color: colors.SHERPA_BLUE },
  text: { ...fonts.IBMPlexSansRegular(14), lineHeight: 20, color: colors.SHERPA_BLUE },
  bold: fonts.IBMPlexSansBold(14),
  stepper: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 24 },
  step: { width: 44, height: 36, alignItems: 'center', justifyContent: 'center' },
  sign: { ...fonts.IBMPlexSansBold(24), color: colors.APP_YELLOW },
  offSign: { color: colors.GREY },
  quantity: { ...fonts.IBMPlexSansBold(18), color: colors.SHERPA_BLUE },
});
