import { useNavigation } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useSelector } from 'react-redux';
import type { Navigation } from '@/common/navigation';
import { AppRoutes } from '@/common/routes';
import { Button } from '@/components/ui/Button';
import { colors } from '@/components/ui/theme';
import { rupees } from '@/helpers/money';
import { countOf } from '@/helpers/text';
import { belongsToMember, pharmacyCartSelector } from '@/store/pharmacyCart/slice';
import { pharmacyHomepageSelector } from '@/store/pharmacyHomepage/slice';
import { isNudgeShown, type NudgeSettings } from '../../buyAgain/model';
import { NudgeMessage } from '../../buyAgain/NudgeMessage';

/** What a membership would bring with this product. */
export function ProductNudge() {
  const nudge = useSelector(pharmacyHomepageSelector).pharmaPDPNudgeMessage as NudgeSettings | null;
  const isMember = useSelector(belongsToMember);
  return nudge && isNudgeShown(nudge, isMember) ? <NudgeMessage nudgeMessage={nudge} /> : null;
}

/** Leads to the cart, which holds the product. */
export function CheckoutBar() {
  const navigation = useNavigation<Navigation>();
  const { bottom } = useSafeAreaInsets();
  const cart = useSelector(pharmacyCartSelector);
  const amount = rupees(cart.serverCartAmount?.estimatedAmount);
  return (
    <View style={[styles.bar, { paddingBottom: 10 + bottom }]}>
      <Button
        title={`Proceed to Checkout (${countOf(cart.serverCartItems?.length ?? 0, 'item')}) ${amount}`}
        testID="checkout"
        onPress={() => navigation.navigate(AppRoutes.PharmacyCart)}
        style={styles.button}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  bar: { paddingTop: 10, backgroundColor: colors.WHITE },
  button: { alignSelf: 'stretch', width: 'auto', marginHorizontal: 16 },
});
