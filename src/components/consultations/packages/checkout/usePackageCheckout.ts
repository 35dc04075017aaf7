import { useNavigation, useRoute, type RouteProp } from '@react-navigation/native';
import type { Navigation } from '@/common/navigation';
import { PubSubTypes } from '@/common/pubSubTypes';
import { AppRoutes } from '@/common/routes';
import { usePaymentKit } from '@/components/shared/payment/customer/usePaymentKit';
import type { PaymentParams } from '@/components/shared/payment/types';
import { useUIElements } from '@/components/ui/UIElementsContext';
import { AppConfig } from '@/config/AppConfig';
import { general } from '@/config/strings/general';
import { useClient } from '@/graphql/client/context';
import { postCTConsultAPIError } from '@/helpers/analytics/consultEvents';
import { navigateToScreenWithEmptyStack } from '@/helpers/navigation';
import { useSaving } from '@/helpers/useSaving';
import { publish } from '@/platform/bus';
import { useAppCommonData } from '@/providers/AppCommonData';
import { useCurrentPatient } from '@/providers/patients';
import type { PackageCheckoutParams } from '../types';
import { payPressed } from './events';
import { orderPackage } from './purchase';

const CALLS = 'CreateUserSubscription_or_createOrder_createOrderInternal';

export function usePackageCheckout() {
  const { params } = useRoute<RouteProp<{ PackageCheckout: PackageCheckoutParams }>>();
  const { packageDetailData, selectedPlanIndex, oneTapPatient } = params;
  const navigation = useNavigation<Navigation>();
  const client = useClient();
  const patient = useCurrentPatient();
  const { setauthToken } = useAppCommonData();
  const { setLoading, showVelAlert } = useUIElements();
  const kit = usePaymentKit(AppConfig.Configuration.merchantId);
  const buyer = oneTapPatient ?? patient;
  const plan = packageDetailData.Plandata?.[selectedPlanIndex] ?? {};
  const amount = plan.PlanFinalPrice ?? 0;

  const { isBusy, run } = useSaving((error) => {
    postCTConsultAPIError(patient, 'consult_package_checkout', CALLS, error);
    showVelAlert({ title: general.genericErrorTitle, description: general.genericError });
  });

  async function goOn() {
    payPressed(buyer, params);
    const { subscriptionId, paymentId, payment } = await orderPackage(client, {
      buyer,
      packageId: packageDetailData.Packagedata?.PackageCMSIdentifier ?? '',
      planId: plan.PlanCMSIdentifier ?? '',
      amount,
    });
    const orderDetails = { orderId: subscriptionId, price: amount };
    if (payment) {
      const result = { paymentStatus: payment, paymentId, orderDetails, oneTapPatient };
      return navigateToScreenWithEmptyStack(AppRoutes.PackagePaymentStatus, result);
    }
    if (!navigation.isFocused()) return undefined;
    // The token of the last payment is not this one's.
    setauthToken('');
    const toPay: PaymentParams = {
      paymentId,
      amount,
      orderDetails,
      businessLine: 'doctorPackage',
      customerId: kit.customerId,
      oneTapPatient,
    };
    return navigation.navigate(AppRoutes.PaymentMethods, toPay);
  }

  return {
    banner: packageDetailData.Packagedata?.PackageMobileBanner,
    plan,
    amount,
    isKitReady: kit.isReady,
    isBusy,
    pay: () =>
      void run('PackageCheckout_pay', async () => {
        setLoading(true);
        await goOn().finally(() => setLoading(false));
      }),
    goBack: () => {
      // Whoever left now would not learn what became of the order.
      if (!isBusy) publish(PubSubTypes.Back);
    },
  };
}
