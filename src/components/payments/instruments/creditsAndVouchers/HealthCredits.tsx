/*
 * Draws a checkbox row for paying with health credits, and below it a button to place the order
 * once credits cover everything. The parent owns the choice and the arithmetic: a press reports
 * the opposite of HCSelected, and the new amount and burnHc come back as props. From these the row
 * works out the balance left, the credits used and the text about the remainder.
 */
import { StyleSheet, View } from 'react-native';
import { Button } from '@/components/ui/Button';
import { Check } from '@/components/ui/icons/Check';
import { OneVelora } from '@/components/ui/icons/OneVelora';
import { UnCheck } from '@/components/ui/icons/UnCheck';
import { Text } from '@/components/ui/Text';
import { colors, fonts } from '@/components/ui/theme';
import { Touchable } from '@/components/ui/Touchable';
import { payment } from '@/config/strings/payments';
import { healthCredits } from '@/helpers/money';
import { generateTestID } from '@/helpers/testId';
import { postAvailHC } from '../instrumentEvents';
import { PaymentSection } from '../PaymentSection';

const USE = 'Use Health Credits';

/**
 * While credits are used, amount is what remains after burnHc is taken off. The displayed balance
 * is lowered by burnHc whether or not HCSelected is set, so burnHc has to be 0 while the box is
 * unticked.
 */
type HealthCreditsProps = {
  credits: number;
  HCSelected: boolean;
  onPressHCoption: (isChosen: boolean) => void;
  amount: number;
  burnHc: number;
  onPressPlaceOrder: () => void;
};

/** The user's health credits, to pay with all of them or with none. */
export function HealthCredits(props: HealthCreditsProps) {
  const { credits, HCSelected, amount, burnHc } = props;
  const available = `Available Credits: ${healthCredits(credits - burnHc)}`;
  // Before the choice this is a forecast: for an amount of 300 it shows 300 out of 500 credits,
  // but 40 out of 40. Afterwards amount is already reduced, so burnHc is shown instead.
  const used = healthCredits(HCSelected ? burnHc : Math.min(amount, credits));
  const isPartial = HCSelected && amount !== 0;
  // The placeholder is literal text inside the configured string, not a template expression, hence
  // the plain quotes.
  const rest = payment.payRemainingAmountText.replace('${amount}', String(amount));

  // The button stands outside the Touchable, apart from the press that toggles the box. It also
  // needs a burnHc other than 0, so an amount that is 0 without any credits does not bring it up.
  return (
    <PaymentSection title={payment.veloraHealthCredits}>
      <View style={[styles.box, isPartial && styles.partial]}>
        <Touchable
          {...generateTestID('button-healthCredits')}
          role="checkbox"
          aria-checked={HCSelected}
          opacity={0.5}
          onPress={() => {
            // Ticking is reported as an event, unticking is not.
            if (!HCSelected) postAvailHC();
            props.onPressHCoption(!HCSelected);
          }}
          style={styles.row}
        >
          <OneVelora style={styles.logo} resizeMode="contain" />
          <View style={styles.facts}>
            <Text style={styles.name}>{USE}</Text>
            <Text style={styles.available}>{available}</Text>
          </View>
          <Text style={styles.name}>{used}</Text>
          {HCSelected ? <Check /> : <UnCheck />}
          {isPartial && <Text style={styles.rest}>{rest}</Text>}
        </Touchable>
        {amount === 0 && burnHc !== 0 && (
          <Button title={payment.placeOrder} onPress={props.onPressPlaceOrder} style={styles.button} />
        )}
      </View>
    </PaymentSection>
  );
}

/**
 * The transparent border keeps the box the same size when the partial style colours it. The left
 * padding of rest is the logo's 30 plus the gap of 12, which puts the text under the name.
 */
const styles = StyleSheet.create({
  box: { borderWidth: 1, borderRadius: 8, borderColor: 'transparent', margin: -1 },
  partial: { borderColor: colors.APP_GREEN, backgroundColor: colors.PALE_GREEN },
  row: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'flex-end',
    gap: 12,
    minHeight: 56,
    padding: 12,
  },
  logo: { width: 30, height: 30 },
  facts: { flex: 1, minWidth: 80, gap: 2 },
  name: { ...fonts.IBMPlexSansMedium(14), lineHeight: 20, color: colors.SHERPA_BLUE },
  available: { ...fonts.IBMPlexSansRegular(12), lineHeight: 18, color: colors.TEXT_LIGHT_BLUE },
  rest: {
    ...fonts.IBMPlexSansMedium(12),
    width: '100%',
    lineHeight: 18,
    paddingLeft: 42,
    color: colors.SHERPA_BLUE,
  },
  button: { width: 'auto', marginHorizontal: 12, marginBottom: 12 },
});
