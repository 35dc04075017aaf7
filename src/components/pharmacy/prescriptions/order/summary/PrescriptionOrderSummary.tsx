/*
 * Shows an order made of prescriptions alone for a last check and lets the user place it. The
 * prescriptions and choices come in as route params, while the address comes from a hook whose
 * result feeds the placing, the delivery estimate and the address chooser alike. A change of
 * address therefore reaches all three on the next render. The page itself keeps no state; it only
 * decides when the order button is disabled.
 */
import { useNavigation, useRoute, type RouteProp } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { AppRoutes } from '@/common/routes';
import { Header } from '@/components/ui/Header';
import { ScrollView } from '@/components/ui/ScrollView';
import { Spinner } from '@/components/ui/Spinner';
import { viewStyles } from '@/components/ui/theme';
import { CommonLogEvent } from '@/platform/logging';
import { pharmacyCartSelector } from '@/store/pharmacyCart/slice';
import { AddressChooser } from '../AddressChooser';
import { ExpectCall } from '../cards/ExpectCall';
import { PaymentMethod } from '../cards/PaymentMethod';
import { Prescriptions } from '../cards/Prescriptions';
import { CALL_ME } from '../options';
import { ProceedBar } from '../parts/ProceedBar';
import { SelectedAddress } from '../parts/SelectedAddress';
import { TatCardwithoutAddress } from '../parts/TatCardwithoutAddress';
import type { PrescriptionOrder } from './model';
import { useDeliveryEstimate } from './useDeliveryEstimate';
import { usePlaceOrder } from './usePlaceOrder';
import { useSummaryAddress } from './useSummaryAddress';

type SummaryRoute = RouteProp<{ Summary: PrescriptionOrder | undefined }, 'Summary'>;

/**
 * Stands in for params that are absent, so that the lists can be read without a check. The params
 * are spread after it and win, even where one is explicitly undefined.
 */
const nothing: PrescriptionOrder = {
  physicalPrescription: [],
  ePrescription: [],
  selectedMedicineOption: '',
  prescriptionOption: '',
};

/** The last look at an order that consists of prescriptions alone. */
export function PrescriptionOrderSummary() {
  const navigation = useNavigation();
  const order = { ...nothing, ...useRoute<SummaryRoute>().params };
  const { physicalPrescription, ePrescription, selectedMedicineOption } = order;
  // While the cart is loading from the server its address may still change, so ordering is blocked
  // until that is over.
  const { serverCartLoading: isAddressChanging } = useSelector(pharmacyCartSelector);
  const place = useSummaryAddress();
  const { isBusy, placeOrder } = usePlaceOrder(order, place.address);
  // Before an address is known the pin code is an empty text; each new pin code clears the old
  // estimate first.
  useDeliveryEstimate(place.address?.zipcode ?? '');
  // One prescription of either kind is enough to order. Opened without params, the page has none
  // and the button stays disabled.
  const isEmpty = !physicalPrescription.length && !ePrescription.length;

  function goBack() {
    void CommonLogEvent(AppRoutes.UploadPrescription, 'Go back to prescription page');
    navigation.goBack();
  }

  return (
    <View style={viewStyles.newContainer}>
      <Header title="ORDER SUMMARY" leftIcon="backArrow" onPressLeftIcon={goBack} />
      <ScrollView contentContainerStyle={styles.content}>
        <SelectedAddress showChangeAddress onPressChange={place.openChooser} />
        <TatCardwithoutAddress />
        <Prescriptions
          screen="summary"
          physicalPrescriptions={physicalPrescription}
          ePrescriptions={ePrescription}
        />
        <PaymentMethod />
        {selectedMedicineOption === CALL_ME && <ExpectCall />}
      </ScrollView>
      <ProceedBar
        screen="summary"
        disableButton={isEmpty || isAddressChanging}
        onPressPlaceOrder={placeOrder}
        onPressSelectDeliveryAddress={place.openChooser}
        onPressAddDeliveryAddress={() => place.add()}
      />
      <AddressChooser place={place} />
      <Spinner visible={isBusy} />
    </View>
  );
}

const styles = StyleSheet.create({ content: { gap: 22, padding: 20 } });
