/*
 * Gathers what an order needs from the session, the store and the payment kit, and offers two ways
 * to order: through the payment page, or at once with health credits. Both settle first for whom
 * the order is, note whether a consultation belongs to it, and then dispatch an action that
 * carries the shared `buyer` data. Nothing is awaited here; progress comes back through the store
 * as `isBusy`.
 */
import { useSelector } from 'react-redux';
import { usePaymentKit } from '@/components/shared/payment/customer/usePaymentKit';
import { useUIElements } from '@/components/ui/UIElementsContext';
import { AppConfig } from '@/config/AppConfig';
import { cartFailures } from '@/config/strings/cartFailures';
import { common } from '@/config/strings/common';
import { useClient } from '@/graphql/client/context';
import { deviceType } from '@/graphql/thisDevice';
import { appVersion } from '@/platform/device';
import { useAppCommonData } from '@/providers/AppCommonData';
import { useCurrentPatient } from '@/providers/patients';
import { pharmacyOrvanaAttributesSelector } from '@/store/orvanaMembership/slice';
import type { PayWithHealthCredits } from '@/store/pharmacyCart/oneClickPayment';
import type { PlaceOrder } from '@/store/pharmacyCart/paymentOrder';
import { pharmacyCartSelector } from '@/store/pharmacyCart/slice';
import { usePlaceOrderAgain } from '@/store/pharmacyCart/usePlaceOrderAgain';
import { store } from '@/store/store';
import { reportProceedToPay } from './events';
import { orderedFor } from './orderedFor';
import { useCartPayment } from './useCartPayment';

/**
 * Orders the cart, from whichever of its pages is in front. The store places one order however often it is
 * asked, keeps the cart busy meanwhile, and tells what goes wrong through the cart's message.
 */
export function useOrdering() {
  const client = useClient();
  const { showVelAlert } = useUIElements();
  const patient = useCurrentPatient();
  const { pharmacyUserTypeAttribute, setSelectedPrescriptionType } = useAppCommonData();
  const { customerId } = usePaymentKit(AppConfig.Configuration.pharmaMerchantId);
  const pharmacyOrvanaAttributes = useSelector(pharmacyOrvanaAttributesSelector);
  const cart = useSelector(pharmacyCartSelector);
  const payment = useCartPayment();
  const buyer = {
    client,
    healthCredits: payment.healthCredits,
    pharmacyUserTypeAttribute,
    pharmacyOrvanaAttributes,
  };

  // May differ from the selected patient: with a consultation for relative B while A is selected,
  // this is B's id. It is undefined when neither is known, and then nothing is ordered.
  const patientId = orderedFor(cart, patient);
  const refuse = () => showVelAlert({ title: common.uhOh, description: cartFailures.somethingWentWrong });

  /** The result of the payment tells whether a doctor will call. */
  const noteConsultation = () =>
    setSelectedPrescriptionType(
      cart.cartPrescriptionType === 'CONSULT' && cart.consultProfile?.id ? 'CONSULT' : '',
    );

  // `patient` is checked as well as `patientId`, which a consultation alone could supply, because
  // the payload carries both: the selected patient's id outside, and the id of the person ordered
  // for in the order's variables.
  function placeOrder() {
    if (!patient || !patientId) return refuse();
    // Set before the dispatch, and cleared to '' for other carts, so that a consultation noted for
    // an earlier order does not linger.
    noteConsultation();
    store.dispatch<PlaceOrder>({
      type: 'CART_ORDER_PAYMENT_FLOW',
      payload: {
        ...buyer,
        patientId: patient.id,
        saveMedicineOrderV4Variables: {
          patientId,
          cartType: 'CART_ORDER',
          source: 'MOBILE',
          deviceType,
          appVersion,
          customerComment: '',
          showPrescriptionAtStore: false,
        },
        cusId: customerId,
      },
    });
  }
  // Hands over `placeOrder` and not `proceedToPay`, so an order placed this way does not report
  // another press of the button.
  usePlaceOrderAgain(placeOrder);

  return {
    ...payment,
    isBusy: cart.serverCartLoading,
    /** Opens the payment page. */
    proceedToPay() {
      // Reported first, while the store still holds the cart as it was when the user pressed. The
      // event goes out even if the order is then refused.
      reportProceedToPay(pharmacyUserTypeAttribute);
      placeOrder();
    },
    /** Pays for the whole cart at once. */
    payWithCredits() {
      // A consultation's profile is enough here: the order takes `patientId`, and `patient` is
      // passed on as it is, even when absent.
      if (!patientId) return refuse();
      noteConsultation();
      store.dispatch<PayWithHealthCredits>({
        type: 'ONE_CLICK_PAYMENT_FLOW',
        payload: {
          ...buyer,
          patient,
          oneClickPaymentInputVariables: {
            oneClickPayment: {
              patientID: patientId,
              paymentMode: 'HEALTH_CREDITS',
              bookingSource: 'MOBILE',
              deviceType,
              appVersion,
            },
          },
        },
      });
    },
  };
}
