/*
 * Lays out the bill for one package plan and starts its payment. The plan, the amount and both
 * actions come from usePackageCheckout, so the component holds no state of its own. The header
 * arrow and the back press share one goBack, which does nothing while an order is being made. The
 * button runs the order and, if nothing stops it, leads on to the payment methods. The spinner
 * follows the payment kit alone; the progress of an order shows through the loading flag that the
 * hook sets.
 */
import { useIsFocused } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import { Button } from '@/components/ui/Button';
import { Header } from '@/components/ui/Header';
import { ScrollView } from '@/components/ui/ScrollView';
import { Separator } from '@/components/ui/Separator';
import { Spinner } from '@/components/ui/Spinner';
import { colors, fonts, viewStyles } from '@/components/ui/theme';
import { useBackPress } from '@/components/ui/useBackPress';
import { common } from '@/config/strings/common';
import { consultPackages } from '@/config/strings/consultPackages';
import { BillRow } from '../../checkout/parts/BillRow';
import { Price } from '../../checkout/parts/Price';
import { TotalCharges } from '../../checkout/parts/TotalCharges';
import { ConsultPackageHowItWorks } from '../sections/ConsultPackageHowItWorks';
import { packageBanner } from '../sections/packageBanner';
import { usePackageCheckout } from './usePackageCheckout';

/** What a package costs, and the way to its payment. */
export function PackageCheckout() {
  const { details, plan, amount, ...checkout } = usePackageCheckout();
  // Handed to Price only when it differs from the amount: 499 listed and 299 to pay gives
  // insteadOf 499, while 299 for both gives undefined, so equal figures are not set against each
  // other.
  const { PlanActualPrice: listPrice } = plan;
  useBackPress(useIsFocused(), checkout.goBack);
  // The button tests !(amount > 0) rather than amount <= 0, because the first is also true for
  // NaN. A plan without a final price arrives here as 0 and cannot be paid.
  return (
    <View style={viewStyles.container}>
      <Header title={consultPackages.checkout} leftIcon="backArrow" onPressLeftIcon={checkout.goBack} />
      <ScrollView contentContainerStyle={styles.page}>
        <View style={styles.banner}>{packageBanner(details.Packagedata?.PackageMobileBanner, 140)}</View>
        <TotalCharges />
        <View style={styles.card}>
          <BillRow label={plan.PlanName}>
            <Price isPlain amount={amount} insteadOf={listPrice === amount ? undefined : listPrice} />
          </BillRow>
          <Separator style={styles.line} />
          <BillRow label={common.toPay}>
            <Price isPlain amount={amount} style={styles.bold} />
          </BillRow>
        </View>
        <ConsultPackageHowItWorks />
      </ScrollView>
      <View style={styles.foot}>
        <Button
          title={`${consultPackages.payRs}${amount}`}
          testID="PAY"
          disabled={!(amount > 0) || checkout.isBusy}
          onPress={checkout.pay}
        />
      </View>
      <Spinner visible={!checkout.isKitReady} />
    </View>
  );
}

/**
 * The banner clips its overflow so that the image takes the rounded corners. In foot the later
 * paddingVertical wins over padding: 20 at the sides, 12 above and below.
 */
const styles = StyleSheet.create({
  page: { paddingVertical: 20 },
  banner: { overflow: 'hidden', alignSelf: 'center', width: 320, maxWidth: '100%', borderRadius: 5 },
  card: { ...viewStyles.cardViewStyle, marginHorizontal: 20, marginBottom: 8, padding: 16 },
  line: { marginVertical: 12 },
  bold: fonts.IBMPlexSansBold(14),
  foot: { padding: 20, paddingVertical: 12, backgroundColor: colors.WHITE },
});
