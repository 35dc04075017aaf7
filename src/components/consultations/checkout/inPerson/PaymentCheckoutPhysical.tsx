/*
 * Lays out the checkout for a hospital visit and keeps no state of its own. All values and actions
 * come from `usePhysicalCheckout`; the page hands back its scroll ref and the position of the
 * patient list, which the hook needs to scroll there when the button is pressed.
 */
import { useIsFocused } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import { Button } from '@/components/ui/Button';
import { Header } from '@/components/ui/Header';
import { NoInterNetPopup } from '@/components/ui/NoInterNetPopup';
import { ScrollView } from '@/components/ui/ScrollView';
import { StickyBottomComponent } from '@/components/ui/StickyBottomComponent';
import { Text } from '@/components/ui/Text';
import { colors, fonts, viewStyles } from '@/components/ui/theme';
import { useBackPress } from '@/components/ui/useBackPress';
import { common } from '@/config/strings/common';
import { BillRow } from '../parts/BillRow';
import { PaymentCheckoutPatient } from '../parts/PaymentCheckoutPatient';
import { Price } from '../parts/Price';
import { TotalCharges } from '../parts/TotalCharges';
import { PAY_AT_HOSPITAL, usePhysicalCheckout } from './usePhysicalCheckout';
import { VisitCard } from './VisitCard';

/** The last page before a visit is booked. It is paid for at the hospital. */
export function PaymentCheckoutPhysical() {
  const checkout = usePhysicalCheckout();
  const { params, bill, booking } = checkout;
  // Both ways back, this one and the arrow in the header, use the same `goBack`, so neither can
  // leave while a booking is running. The focus flag keeps this page from handling the press while
  // another lies above it.
  useBackPress(useIsFocused(), checkout.goBack);

  // The button is disabled until a patient is chosen, and again while a booking runs. The offline
  // popup stands outside the scroll view, so it does not move with the page.
  return (
    <View style={viewStyles.container}>
      <Header title="CHECKOUT" leftIcon="backArrow" onPressLeftIcon={checkout.goBack} />
      <ScrollView ref={checkout.page} contentContainerStyle={styles.page}>
        <VisitCard
          doctor={params.doctor}
          at={params.appointmentInput.appointmentDateTime}
          onPressDoctor={checkout.openDoctor}
        />
        <PaymentCheckoutPatient patient={checkout.patient} setPatientListYPos={checkout.setPatientListYPos} />
        <TotalCharges />
        <View style={styles.card}>
          <BillRow label={common.toPay}>
            <Price amount={bill.toPay} isPlain />
          </BillRow>
        </View>
        <Text style={styles.note}>{common.oneTimePhysicalCharge}</Text>
      </ScrollView>
      <StickyBottomComponent position={false} defaultBG>
        <Button title={PAY_AT_HOSPITAL} disabled={!checkout.canPay} onPress={checkout.pay} />
      </StickyBottomComponent>
      {booking.isOffline && <NoInterNetPopup onClickClose={booking.closeOffline} />}
    </View>
  );
}

const styles = StyleSheet.create({
  page: { paddingBottom: 20 },
  card: { ...viewStyles.cardViewStyle, marginHorizontal: 20, padding: 16 },
  note: {
    ...fonts.IBMPlexSansMedium(13),
    lineHeight: 18,
    margin: 20,
    textAlign: 'center',
    color: colors.SHERPA_BLUE,
  },
});
