/*
 * Renders the bar at the foot of the product page that shows the cart's size and estimated amount
 * and opens the cart on a press. Above the button it may carry a cashback message, which depends
 * on the homepage settings, on membership and on whether the product can be had.
 */
import { useNavigation } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useSelector } from 'react-redux';
import type { Navigation } from '@/common/navigation';
import { AppRoutes } from '@/common/routes';
import { Text } from '@/components/ui/Text';
import { colors, fonts } from '@/components/ui/theme';
import { Touchable } from '@/components/ui/Touchable';
import { rupees } from '@/helpers/money';
import { generateTestID } from '@/helpers/testId';
import { belongsToMember, pharmacyCartSelector } from '@/store/pharmacyCart/slice';
import { pharmacyHomepageSelector } from '@/store/pharmacyHomepage/slice';
import { isNudgeShown, type NudgeSettings } from '../../buyAgain/model';
import { NudgeMessage } from '../../buyAgain/NudgeMessage';

/** Leads to the cart, which holds the product. One that cannot be had earns no cashback. */
export function CheckoutBar({ canBeHad }: { canBeHad: boolean }) {
  const navigation = useNavigation<Navigation>();
  // The bottom inset is added to the bar's own 10, so an inset of 34 gives a padding of 44 and
  // keeps the button clear of the system's home area.
  const { bottom } = useSafeAreaInsets();
  const cart = useSelector(pharmacyCartSelector);
  // May be null, and then no message is shown.
  const nudge = useSelector(pharmacyHomepageSelector).pharmaPDPNudgeMessage as NudgeSettings | null;
  const isMember = useSelector(belongsToMember);
  const amount = rupees(cart.serverCartAmount?.estimatedAmount);
  // Holds the settings themselves and not a flag, so that one value decides both the message and
  // the taller style.
  const shownNudge = canBeHad && isNudgeShown(nudge, isMember) ? nudge : null;
  // The number in the text is that of cart lines: 3 pieces of one product read as 1 items. A cart
  // without lines counts as 0.
  return (
    <View style={[styles.bar, shownNudge && styles.nudged, { paddingBottom: 10 + bottom }]}>
      {shownNudge && <NudgeMessage nudgeMessage={shownNudge} />}
      <Touchable
        {...generateTestID('button-checkout')}
        onPress={() => navigation.navigate(AppRoutes.PharmacyCart)}
        style={styles.button}
      >
        <Text style={styles.text}>
          {`Proceed to Checkout (${cart.serverCartItems?.length ?? 0} items) ${amount}`}
        </Text>
      </Touchable>
    </View>
  );
}

/**
 * The nudged style comes after the bar's in the list, so its top padding of 0 replaces the 10 and
 * the message touches the upper edge.
 */
const styles = StyleSheet.create({
  bar: { paddingTop: 10, backgroundColor: colors.WHITE },
  nudged: { justifyContent: 'space-between', gap: 6, minHeight: 100, paddingTop: 0 },
  button: {
    alignSelf: 'center',
    width: '90%',
    minHeight: 40,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 10,
    backgroundColor: colors.BUTTON_BG,
  },
  text: { ...fonts.IBMPlexSansBold(14), color: colors.SHERPA_BLUE },
});
