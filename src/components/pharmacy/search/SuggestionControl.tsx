/*
 * Picks one control for a suggested product from its offer and the quantity in the cart. `offerOf`
 * decides first: a product that is not sold gets a badge, one that can be added gets either an add
 * button or a stepper, and the rest get a button to be notified. The component keeps no state of
 * its own, so the stepper appears or goes once the parent passes a new `quantity`.
 */
import { StyleSheet, View } from 'react-native';
import { Text } from '@/components/ui/Text';
import { fonts } from '@/components/ui/theme';
import { Touchable } from '@/components/ui/Touchable';
import { pharmacyStrings } from '@/config/strings/pharmacyCart';
import { generateTestID } from '@/helpers/testId';
import { ifKnown } from '@/helpers/text';
import { offerOf, type Product } from '../productCards/model';
import { NotForSaleBadge } from '../productCards/NotForSaleBadge';
import { QuantityButton } from './QuantityButton';

export type SuggestionControlProps = {
  product: Product;
  /** How many of the product the cart holds. */
  quantity: number;
  onPressAddToCart: () => void;
  onPressNotify: () => void;
  onPressAdd: () => void;
  onPressSubstract: () => void;
};

/** What the user can do with a product that a search suggests. */
export function SuggestionControl({ product, quantity, ...actions }: SuggestionControlProps) {
  const { name } = product;
  const offer = offerOf(product);
  if (offer === 'notSold') return <NotForSaleBadge />;
  // The quantity counts only for an offer of 'add'. A product that is in the cart but has another
  // offer falls through to the notify button, without a stepper.
  if (offer === 'add' && quantity > 0)
    return (
      <View style={styles.stepper}>
        <QuantityButton
          text="-"
          label={
            quantity === 1 ? `Remove${ifKnown` ${name}`} from the cart` : `One less${ifKnown` of ${name}`}`
          }
          onPress={actions.onPressSubstract}
        />
        <Text role="status" style={styles.quantity}>
          {quantity}
        </Text>
        <QuantityButton text="+" label={`One more${ifKnown` of ${name}`}`} onPress={actions.onPressAdd} />
      </View>
    );
  // Two cases are left here: 'add' with nothing in the cart, and offers that are neither 'add' nor
  // 'notSold'. Text and handler test the same condition and must stay in step.
  const text = offer === 'add' ? pharmacyStrings.add : pharmacyStrings.notifyMe;
  return (
    <Touchable
      {...generateTestID('button-AddToCartCTA')}
      accessibilityLabel={`${text} ${name}`}
      onPress={offer === 'add' ? actions.onPressAddToCart : actions.onPressNotify}
    >
      <Text style={styles.text}>{text}</Text>
    </Touchable>
  );
}

const ORANGE = '#fc9916';

/**
 * The stepper's negative margin takes 22 off the height it claims in the layout, 11 above and 11
 * below.
 */
const styles = StyleSheet.create({
  stepper: { flexDirection: 'row', alignItems: 'center', marginVertical: -11 },
  quantity: { ...fonts.IBMPlexSansBold(14), color: ORANGE },
  text: { ...fonts.IBMPlexSansBold(13), lineHeight: 18, color: ORANGE },
});
