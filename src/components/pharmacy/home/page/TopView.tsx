/*
 * Lays out one row: the place of delivery on the left, taking the room that is left over, then the
 * credits, the cart and the account. The place and its message come from the page as props, while
 * the credits are fetched here. A tap on the place calls back to the page's location chooser; the
 * credits lead to the membership screen.
 */
import { useNavigation } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import type { Navigation } from '@/common/navigation';
import { AppRoutes } from '@/common/routes';
import { useFetchHealthCredits } from '@/components/shared/payment/customer/useFetchHealthCredits';
import { AccountButton } from '@/components/ui/AccountButton';
import { HealthCreditIcon } from '@/components/ui/icons/HealthCreditIcon';
import { Text } from '@/components/ui/Text';
import { colors, fonts } from '@/components/ui/theme';
import { Touchable } from '@/components/ui/Touchable';
import { rupees } from '@/helpers/money';
import { generateTestID } from '@/helpers/testId';
import { CartLink } from '../../listing/toolbar/CartLink';
import type { PharmacyHomePlace } from '../types';
import { DeliverTo } from './DeliverTo';

const tint = colors.WHITE_FOR_ORDER_SUMMARY;

/** Where the medicines go and to whom; credits, carts and the account. */
export function TopView({ serviceabilityMsg, showLocationChooser }: PharmacyHomePlace) {
  const navigation = useNavigation<Navigation>();
  const { healthCredits } = useFetchHealthCredits('pharma');
  // Rounded to whole rupees before formatting, so 120.6 is shown as 121. The same text serves the
  // screen and the spoken label, which keeps the two from differing.
  const credits = rupees(Math.round(healthCredits));
  // The double negation turns an empty message into false, which draws nothing; the string itself
  // would be a text outside a Text element. As an alert, a message that does appear is announced
  // by screen readers.
  return (
    <View style={styles.bar}>
      <View style={styles.place}>
        <DeliverTo onPress={showLocationChooser} />
        {!!serviceabilityMsg && (
          <Text role="alert" style={styles.message}>
            {serviceabilityMsg}
          </Text>
        )}
      </View>
      <Touchable
        {...generateTestID('button-healthCredits')}
        accessibilityLabel={`Health credits: ${credits}`}
        onPress={() => navigation.navigate(AppRoutes.OneVeloraMembership)}
        style={styles.credits}
      >
        <Text style={styles.amount}>{credits}</Text>
        <HealthCreditIcon />
      </Touchable>
      <CartLink tintColor={tint} countsBoth />
      <AccountButton tintColor={tint} />
    </View>
  );
}

/**
 * The place shrinks to 110 at the least; if the row is still too long, as with large fonts, its
 * items wrap, and minHeight instead of a fixed height lets the bar grow with them.
 */
const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    alignContent: 'center',
    columnGap: 16,
    minHeight: 56,
    paddingHorizontal: 20,
  },
  place: { flex: 1, minWidth: 110, gap: 4, paddingVertical: 6 },
  message: {
    ...fonts.IBMPlexSansMedium(11),
    alignSelf: 'flex-start',
    lineHeight: 15,
    paddingHorizontal: 6,
    borderRadius: 4,
    color: colors.INPUT_FAILURE_TEXT,
    backgroundColor: colors.WHITE,
  },
  credits: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  amount: { ...fonts.IBMPlexSansSemiBold(13), color: tint },
});
