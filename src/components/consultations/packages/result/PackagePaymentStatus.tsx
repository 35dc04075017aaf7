/*
 * Shows the outcome of a package payment in one of three forms, all fed by usePackageResult. While
 * the payment is checked only the countdown ring is drawn. After that a package for one
 * consultation gets a centred page that counts down to its booking, and other packages get a
 * longer page with steps, location and a button to the package. Both of these place the same
 * status and card, and a refresh from either goes back to the hook.
 */
import { useRoute, type RouteProp } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import { ConsultationSteps } from '@/components/shared/booking/ConsultationSteps';
import { Button } from '@/components/ui/Button';
import { LocationOn } from '@/components/ui/icons/LocationOn';
import { LinearGradientVerticalComponent } from '@/components/ui/LinearGradientVerticalComponent';
import { ScrollView } from '@/components/ui/ScrollView';
import { Spinner } from '@/components/ui/Spinner';
import { SectionName } from '@/components/ui/SectionName';
import { Text } from '@/components/ui/Text';
import { colors, fonts, viewStyles } from '@/components/ui/theme';
import { consultPackages } from '@/config/strings/consultPackages';
import { payment } from '@/config/strings/payments';
import { navigateToHome } from '@/helpers/navigation';
import { generateTestID } from '@/helpers/testId';
import { osName } from '@/platform/os';
import { useAppCommonData } from '@/providers/AppCommonData';
import { Checking } from './Checking';
import type { PackageResultParams } from './model';
import { PaymentCard } from './PaymentCard';
import { Status } from './Status';
import { usePackageResult } from './usePackageResult';

/**
 * Two backgrounds that fade into the default colour: this one for good news, the next for a
 * payment that is not known to be paid.
 */
const good = [colors.MABEL_BLUE, colors.DEFAULT_BACKGROUND_COLOR] as const;
const open = [colors.COSMOS_RED, colors.DEFAULT_BACKGROUND_COLOR] as const;

/** What became of the payment for a package, and the way to its consultations. */
export function PackagePaymentStatus() {
  const { params } = useRoute<RouteProp<{ PackagePaymentStatus: PackageResultParams }>>();
  const { order, outcome, isOneTap, ...page } = usePackageResult(params);
  // Returns before the outcome is used, so the parts below are built only once the check is over.
  // The order may still be missing then, when no answer came.
  if (page.isChecking)
    return (
      <LinearGradientVerticalComponent
        // An order that is known and still checked is not paid yet.
        colors={params.paymentStatus === 'success' && !order ? good : open}
        style={styles.checking}
      >
        <Checking secondsLeft={page.secondsLeft} />
        <Spinner visible={page.isBusy} />
      </LinearGradientVerticalComponent>
    );

  // Built once and placed by either layout. For a single consultation the amount is held back, so
  // the line about the placed order does not appear.
  const status = (
    <Status
      outcome={outcome}
      isOneTap={isOneTap}
      amount={isOneTap ? undefined : order?.total_amount}
      onRefresh={page.refresh}
    />
  );
  // The id comes from the route and not from the order, so the card has something to show even
  // when the order could not be fetched.
  const card = (
    <View style={styles.section}>
      <PaymentCard paymentId={params.paymentId} order={order} onLookAgain={page.refresh} />
    </View>
  );
  // There is no back key. While a consultation is booked at once the page leads on by itself.
  const wayHome = osName === 'ios' && !(isOneTap && outcome === 'success') && (
    <Button title={payment.goToHomePage} onPress={() => navigateToHome()} style={styles.button} />
  );
  // While the page is busy its content gives way to the spinner. The foot is drawn only if there
  // is a way home, as it would otherwise be an empty padded strip.
  if (isOneTap)
    return (
      <LinearGradientVerticalComponent colors={outcome === 'success' ? good : open} style={styles.fill}>
        <ScrollView contentContainerStyle={styles.centred}>
          {!page.isBusy && (
            <>
              {status}
              {card}
              <BookingCountdown secondsLeft={page.untilBooking} />
            </>
          )}
        </ScrollView>
        {wayHome && <View style={styles.foot}>{wayHome}</View>}
        <Spinner visible={page.isBusy} />
      </LinearGradientVerticalComponent>
    );

  // After a failed payment no doctor will call.
  const isExpected = outcome === 'success' || outcome === 'pending';
  // The steps and the guidance are left out for a failed or refunded payment. The button to the
  // package stays visible for each outcome but works only after success. The foot needs no
  // condition here, since that button is always in it.
  return (
    <View style={viewStyles.container}>
      <ScrollView contentContainerStyle={styles.page}>
        <LinearGradientVerticalComponent colors={good} style={styles.head}>
          {status}
        </LinearGradientVerticalComponent>
        {card}
        {isExpected && (
          <View style={[styles.section, styles.white]}>
            <ConsultationSteps hasOrders={false} />
          </View>
        )}
        <CurrentLocation />
        {isExpected && (
          <Text style={[styles.section, styles.card, styles.text]}>{consultPackages.consultGuildeline}</Text>
        )}
      </ScrollView>
      <View style={styles.foot}>
        {wayHome}
        <Button
          title={consultPackages.viewPackage}
          disabled={outcome !== 'success'}
          onPress={page.openPackage}
          style={styles.button}
        />
      </View>
      <Spinner visible={page.isBusy} />
    </View>
  );
}

/**
 * At 0 nothing is drawn, so the line vanishes when the countdown ends or when none is running.
 */
const BookingCountdown = ({ secondsLeft }: { secondsLeft: number }) =>
  secondsLeft > 0 && (
    <Text {...generateTestID('untilBooking')} accessibilityLabel={undefined} style={styles.countdown}>
      {`Talk to a top doctor in ${secondsLeft} seconds`}
    </Text>
  );

function CurrentLocation() {
  const { locationDetails: place } = useAppCommonData();
  // With no location known the whole section is left out, heading included.
  if (!place) return null;
  return (
    <View style={[styles.section, styles.white, styles.card]}>
      <SectionName leftText="Your current location" isInside />
      <View style={styles.row}>
        <LocationOn />
        <Text {...generateTestID('location')} accessibilityLabel={undefined} style={styles.text}>
          {`${place.city ?? ''} ${place.pincode ? `, ${place.pincode}` : ''}`}
        </Text>
      </View>
    </View>
  );
}

/**
 * centred uses flexGrow and not a fixed height: short content sits in the middle, longer content
 * can still scroll. In card the frame is spread first, so the gap and padding given here win over
 * any in it.
 */
const styles = StyleSheet.create({
  fill: { flex: 1 },
  checking: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  centred: { flexGrow: 1, justifyContent: 'center', gap: 16, paddingVertical: 24 },
  page: { gap: 16, paddingBottom: 24 },
  head: { justifyContent: 'center', minHeight: 280, paddingVertical: 8 },
  section: { marginHorizontal: 16 },
  white: { borderRadius: 8, backgroundColor: colors.WHITE },
  card: { ...viewStyles.frame, gap: 8, padding: 16 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  text: { ...fonts.IBMPlexSansMedium(13), flexShrink: 1, lineHeight: 19, color: colors.SHERPA_BLUE },
  countdown: { ...fonts.IBMPlexSansSemiBold(15), textAlign: 'center', color: colors.SHERPA_BLUE },
  foot: { alignItems: 'center', gap: 12, paddingVertical: 12 },
  button: { width: 240 },
});
