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
import { refusalOf } from '@/helpers/settle';
import { useSaving } from '@/helpers/useSaving';
import { publish } from '@/platform/bus';
import { useAppCommonData } from '@/providers/AppCommonData';
import { useAllCurrentPatients } from '@/providers/patients';
import type { PackageCheckoutParams } from '../types';
import { payPressed } from './events';
import { orderPackage } from './purchase';
import { useLatestPlan } from './useLatestPlan';

const CALLS = 'CreateUserSubscription_or_createOrder_createOrderInternal';

export function usePackageCheckout() {
  const { params } = useRoute<RouteProp<{ PackageCheckout: PackageCheckoutParams }>>();
  const { packageDetailData, selectedPlanIndex, oneTapPatient } = params;
  const navigation = useNavigation<Navigation>();
  const client = useClient();
  const { allCurrentPatients: family, currentPatient: patient } = useAllCurrentPatients();
  const { setauthToken } = useAppCommonData();
  const { setLoading, showVelAlert } = useUIElements();
  const isWithBank = useBankCheck();
  const isAsShown = useLatestPlan(params);
  const kit = usePaymentKit(AppConfig.Configuration.merchantId);
  const buyer = oneTapPatient ?? patient;
  // Anybody in the family can take the consultations of a package.
  const patientIds = (oneTapPatient ? [oneTapPatient] : family).map(({ id }) => id);
  const plan = packageDetailData.Plandata?.[selectedPlanIndex] ?? {};
  const amount = plan.PlanFinalPrice ?? 0;
  const packageId = packageDetailData.Packagedata?.PackageCMSIdentifier ?? '';

  const { isBusy, run } = useSaving((error) => {
    postCTConsultAPIError(patient, 'consult_package_checkout', CALLS, error);
    showVelAlert({ title: general.genericErrorTitle, description: refusalOf(error) || general.genericError });
  });

  async function goOn() {
    payPressed(buyer, params);
    const paysFor = [goods.consultationPackage(packageId, oneTapPatient?.id)];
    if ((await isWithBank(paysFor)) || !(await isAsShown())) return;
    const planId = plan.PlanCMSIdentifier ?? '';
    const { subscriptionId, paymentId } = await orderPackage(client, { buyer, packageId, planId, amount });
    if (!navigation.isFocused()) return;
    // The token of the last payment is not this one's.
    setauthToken('');
    const toPay: PaymentParams = {
      paymentId,
      amount,
      orderDetails: { orderId: subscriptionId, price: amount, patientIds },
      businessLine: 'doctorPackage',
      paysFor,
      customerId: kit.customerId,
      oneTapPatient,
    };
    navigation.navigate(AppRoutes.PaymentMethods, toPay);
  }

  return {
    details: packageDetailData,
    patientIds,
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
