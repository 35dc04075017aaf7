/*
 * Draws the bar that closes the cart pages: a strip with whatever blocks the order, the amount to
 * pay, and one button for the next step. It decides none of this itself. useNextStep derives the
 * amount, the blocking text, the button's label, its handler and its disabled state from the props
 * and the store, so label and handler belong to the same step. The amount is a touchable of its
 * own and can still be pressed while the button is disabled.
 */
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { UpOrange } from '@/components/ui/icons/UpOrange';
import { pharmaColors } from '@/components/ui/pharmaColors';
import { Text } from '@/components/ui/Text';
import { colors, fonts, viewStyles } from '@/components/ui/theme';
import { Touchable } from '@/components/ui/Touchable';
import { pharmacyStrings } from '@/config/strings/pharmacyCart';
import { rupees } from '@/helpers/money';
import { generateTestID } from '@/helpers/testId';
import type { CartBottomContainerProps } from '../sections';
import { PharmaButton } from '../shared/PharmaButton';
import { useNextStep } from './useNextStep';

/** What is to pay, and the next step towards the order. */
export function CartBottomContainer(props: CartBottomContainerProps) {
  // The strip shows only when there is a hindrance, but the button is also disabled while the cart
  // loads, so it can be disabled with no reason shown.
  const { amountToPay, hindrance, text, isDisabled, goOn } = useNextStep(props);
  // The inset is added to the bar's own padding of 10: an inset of 34 gives 44, and a screen
  // without one keeps the 10.
  const { bottom } = useSafeAreaInsets();
  return (
    <View style={[styles.bar, { paddingBottom: 10 + bottom }]}>
      {hindrance && (
        <Text role="status" style={styles.hindrance}>
          {hindrance}
        </Text>
      )}
      <View style={styles.row}>
        <Touchable {...generateTestID('button-amountToPay')} onPress={props.onClickAmountToPay}>
          <View style={styles.label}>
            <Text style={styles.labelText}>{pharmacyStrings.amountToPay}</Text>
            <UpOrange style={styles.arrow} />
          </View>
          <Text style={styles.amount}>{rupees(amountToPay)}</Text>
        </Touchable>
        <PharmaButton
          buttonText={text}
          isDisabled={isDisabled}
          onButtonClick={goOn}
          buttonStyle={styles.button}
        />
      </View>
    </View>
  );
}

/**
 * The row wraps, so a long amount or large type pushes the button below, 8 apart, instead of
 * squeezing it.
 */
const styles = StyleSheet.create({
  bar: { ...viewStyles.shadowStyle, backgroundColor: colors.WHITE },
  hindrance: {
    ...fonts.IBMPlexSansMedium(12),
    lineHeight: 17,
    paddingVertical: 7,
    paddingHorizontal: 16,
    textAlign: 'center',
    color: pharmaColors.errorMessage,
    backgroundColor: pharmaColors.errorBackground,
  },
  row: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'space-between',
    columnGap: 16,
    rowGap: 8,
    paddingTop: 10,
    paddingHorizontal: 16,
  },
  label: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  labelText: { ...fonts.IBMPlexSansRegular(13), color: pharmaColors.defaultText },
  arrow: { width: 12, height: 12, resizeMode: 'contain' },
  amount: { ...fonts.IBMPlexSansBold(17), lineHeight: 23, color: pharmaColors.defaultText },
  button: { flexGrow: 1, width: 'auto', maxWidth: 200, paddingHorizontal: 16 },
});
