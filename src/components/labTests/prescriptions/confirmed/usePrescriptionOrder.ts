import { useIsFocused, useRoute } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';
import { within } from '@/common/within';
import { AppRoutes } from '@/common/routes';
import { useBackPress } from '@/components/ui/useBackPress';
import { common } from '@/config/strings/common';
import { apiCallEnums as calls } from '@/config/tables/homeCalls';
import { diagnosticOrderDetails } from '@/graphql/calls/labTestOrders';
import { useClient } from '@/graphql/client/context';
import { DiagnosticCTJourneyType } from '@/graphql/enums/labTests';
import { formatAddressBookAddress } from '@/helpers/address';
import { DiagnosticPrescriptionSubmitted } from '@/helpers/analytics/labTests/prescriptions';
import { goTo } from '@/helpers/goTo';
import { keptUserType } from '@/helpers/labTests/userType';
import { navigateToScreenWithEmptyStack } from '@/helpers/navigation';
import { useNewestWins } from '@/helpers/newestWins';
import { CommonBugFender } from '@/platform/logging';
import { useAppCommonData } from '@/providers/AppCommonData';
import { useDiagnosticsCart } from '@/providers/DiagnosticsCart';
import { useAllCurrentPatients } from '@/providers/patients';

export type PrescriptionOrderConfirmedParams = {
  orderId?: readonly string[];
  /** The user asked to be called. */
  callMeChecked?: boolean;
  /** From where the prescriptions came. */
  prescriptionType?: string;
};

type Answer = Awaited<ReturnType<typeof diagnosticOrderDetails>>['data'];
export type PrescriptionOrder = NonNullable<NonNullable<Answer['getDiagnosticOrderDetails']>['ordersList']>;

/** Reports an order with what its prescriptions name. */
function useSubmittedEvent({ callMeChecked, prescriptionType }: PrescriptionOrderConfirmedParams) {
  const { allCurrentPatients: family } = useAllCurrentPatients();
  const { isDiagnosticOrvanaSubscription: isMember } = useDiagnosticsCart();
  const { diagnosticLocation } = useAppCommonData();
  return async (order: PrescriptionOrder) => {
    const prescriptions = order.prescriptionItemsObj?.prescriptions ?? [];
    DiagnosticPrescriptionSubmitted({
      patient: family.find(({ id }) => id === order.patientId),
      isMember,
      urls: prescriptions.map((one, at) => `${at + 1} - ${one.prescriptionUrl ?? ''}`),
      itemNames: prescriptions
        .flatMap((one) => (one.prescriptionItems ?? []).map(({ itemName }) => itemName))
        .join(', '),
      city: diagnosticLocation?.city || common.notAvailable,
      userType: await keptUserType(),
      journey: DiagnosticCTJourneyType.UPLOAD_PRESCRIPTION,
      address: formatAddressBookAddress(order.patientAddressObj),
      comments: order.prescriptionItemsObj?.comments ?? '',
      wantsCall: callMeChecked,
      displayId: order.displayId,
      prescriptionType,
    });
  };
}

export function usePrescriptionOrder() {
  const params = (useRoute().params ?? {}) as PrescriptionOrderConfirmedParams;
  const client = useClient();
  const { apisToCall: callsRef } = useAppCommonData();
  const { setRefreshMyOrders } = useDiagnosticsCart();
  const tellSubmitted = useSubmittedEvent(params);
  const loads = useNewestWins();
  const [order, setOrder] = useState<PrescriptionOrder>();
  const [hasFailed, setHasFailed] = useState(false);

  async function ask() {
    const asked = diagnosticOrderDetails(client, params.orderId?.[0] ?? '');
    const { data } = await within(20_000, asked, 'Reading the order');
    const found = data.getDiagnosticOrderDetails?.ordersList;
    if (!found?.id) throw new Error('The answer holds no order');
    return found;
  }
  const load = () =>
    loads.run(ask, {
      onAnswer(found) {
        setOrder(found);
        void tellSubmitted(found);
      },
      onFailure(error) {
        void CommonBugFender('PrescriptionOrderConfirmed_fetchOrderDetails', error);
        setHasFailed(true);
      },
    });

  const begin = useEffectEvent(() => {
    load();
    setRefreshMyOrders(true);
  });
  useEffect(() => begin(), []);

  function goHome() {
    callsRef.current = [
      calls.orvanaSavings,
      calls.getAllBanners,
      calls.plansCashback,
      calls.getUserSubscriptions,
      calls.getUserSubscriptionsV2,
      calls.oneVelora,
      calls.getPlans,
    ];
    goTo({ name: AppRoutes.TESTS });
  }
  useBackPress(useIsFocused(), goHome);

  return {
    order,
    hasFailed,
    reload() {
      setHasFailed(false);
      load();
    },
    goHome,
    openOrders: () => navigateToScreenWithEmptyStack(AppRoutes.YourOrdersTest, { source: 'CartPage' }),
  };
}
