/*
 * Leads a package from the route's params to the page of payment methods. A press goes through
 * useSaving and then in a fixed order: the event, the bank check, the order, and the navigation
 * with the ids that the order gave. The price comes from the params, so the page and the order use
 * the same amount. Errors from any of these steps end in one handler, and isBusy keeps the user on
 * the page meanwhile.
 */
import { useNavigation, useRoute, type RouteProp } from '@react-navigation/native';
import type { Navigation } from '@/common/navigation';
import { PubSubTypes } from '@/common/pubSubTypes';
import { AppRoutes } from '@/common/routes';
import { usePaymentKit } from '@/components/shared/payment/customer/usePaymentKit';
import type { PaymentParams } from '@/components/shared/payment/types';
import { useBankCheck } from '@/components/shared/payment/useBankCheck';
import { useUIElements } from '@/components/ui/UIElementsContext';
import { AppConfig } from '@/config/AppConfig';
import { general } from '@/config/strings/general';
import { useClient } from '@/graphql/client/context';
import { postCTConsultAPIError } from '@/helpers/analytics/consultEvents';
import { goods } from '@/helpers/payments/bankPayments';
import { isAnsweredNo } from '@/helpers/settle';
import { useSaving } from '@/helpers/useSaving';
import { publish } from '@/platform/bus';
import { useAppCommonData } from '@/providers/AppCommonData';
import { useCurrentPatient } from '@/providers/patients';
import type { PackageCheckoutParams } from '../types';
import { payPressed } from './events';
import { orderPackage } from './purchase';

/**
 * Names both requests of an order, because the error handler cannot tell which of them failed.
 */
const CALLS = 'CreateUserSubscription_or_createOrder_createOrderInternal';

export function usePackageCheckout() {
  const { params } = useRoute<RouteProp<{ PackageCheckout: PackageCheckoutParams }>>();
  const { packageDetailData, selectedPlanIndex, oneTapPatient } = params;
  const navigation = useNavigation<Navigation>();
  const client = useClient();
  const patient = useCurrentPatient();
  const { isRenew, setauthToken } = useAppCommonData();
  const { setLoading, showVelAlert } = useUIElements();
  const stopIfWithBank = useBankCheck();
  const kit = usePaymentKit(AppConfig.Configuration.merchantId, oneTapPatient);
  // A patient given in the params goes before the current one, for the event as well as for the
  // order.
  const buyer = oneTapPatient ?? patient;
  // A missing plan becomes an empty object, which gives an amount of 0, and at 0 the page disables
  // its button.
  const plan = packageDetailData.Plandata?.[selectedPlanIndex] ?? {};
  const amount = plan.PlanFinalPrice ?? 0;
  const packageId = packageDetailData.Packagedata?.PackageCMSIdentifier ?? '';

  const { isBusy, run } = useSaving((error) => {
    // A clear no from the server is an outcome and is not reported to analytics; other errors are.
    // The user sees the same alert in both cases.
    if (!isAnsweredNo(error)) postCTConsultAPIError(patient, 'consult_package_checkout', CALLS, error);
    showVelAlert({ title: general.genericErrorTitle, description: general.genericError });
  });

  async function goOn() {
    payPressed(buyer, params);
    const paysFor = [goods.consultationPackage(packageId, oneTapPatient?.id)];
    // Has to come before orderPackage: if the check says to stop, no subscription has been created
    // yet. The same paysFor goes to the payment page later, so both name the goods alike.
    if (await stopIfWithBank(paysFor)) return;
    const planId = plan.PlanCMSIdentifier ?? '';
    const { subscriptionId, paymentId } = await orderPackage(client, {
      buyer,
      packageId,
      planId,
      amount,
      isRenewal: isRenew || undefined,
    });
    // Ordering takes time. If another page has come to the front meanwhile, the user is not pulled
    // away from it to the payment, though the order exists by then.
    if (!navigation.isFocused()) return;
    // The token of the last payment is not this one's.
    setauthToken('');
    const toPay: PaymentParams = {
      paymentId,
      amount,
      orderDetails: { orderId: subscriptionId, price: amount },
      businessLine: 'doctorPackage',
      paysFor,
      customerId: kit.customerId,
      oneTapPatient,
    };
    navigation.navigate(AppRoutes.PaymentMethods, toPay);
  }

  return {
    details: packageDetailData,
    plan,
    amount,
    isKitReady: kit.isReady,
    isBusy,
    pay: () =>
      void run('PackageCheckout_pay', async () => {
        setLoading(true);
        // The flag is cleared on every way out: after navigation, after an early return and after
        // an error, which still goes on to the handler of useSaving.
        await goOn().finally(() => setLoading(false));
      }),
    goBack: () => {
      // Whoever left now would not learn what became of the order.
      if (!isBusy) publish(PubSubTypes.Back);
    },
  };
}
