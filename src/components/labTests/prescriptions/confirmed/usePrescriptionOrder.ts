/*
 * Loads the order that the route names and gives the confirmation page what it shows and where it
 * leads. The fetched order goes two ways: back to the page, and into an analytics event together
 * with the route's other params. Independently of that, mounting marks the user's orders for a
 * refresh, even if this order cannot be read.
 */
import { useIsFocused, useRoute } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import { AppRoutes } from '@/common/routes';
import { useBackPress } from '@/components/ui/useBackPress';
import { common } from '@/config/strings/common';
import { diagnosticOrderDetails } from '@/graphql/calls/labTestOrders';
import { useClient } from '@/graphql/client/context';
import { DiagnosticCTJourneyType } from '@/graphql/enums/labTests';
import { formatAddressBookAddress } from '@/helpers/address';
import { DiagnosticPrescriptionSubmitted } from '@/helpers/analytics/labTests/prescriptions';
import { goTo } from '@/helpers/goTo';
import { keptUserType } from '@/helpers/labTests/userType';
import { navigateToScreenWithEmptyStack } from '@/helpers/navigation';
import { useLoad } from '@/helpers/useLoad';
import { useAppCommonData } from '@/providers/AppCommonData';
import { useDiagnosticsCart } from '@/providers/DiagnosticsCart';
import { useAllCurrentPatients } from '@/providers/patients';

export type PrescriptionOrderConfirmedParams = {
  /**
   * A list, of which ask reads the first id.
   */
  orderId?: readonly string[];
  /** The user asked to be called. */
  callMeChecked?: boolean;
  /** From where the prescriptions came. */
  prescriptionType?: string;
};

type Answer = Awaited<ReturnType<typeof diagnosticOrderDetails>>['data'];
/**
 * Derived from the call's own result with the null cases removed, so a change to the query shows
 * up at compile time wherever an order is used.
 */
export type PrescriptionOrder = NonNullable<NonNullable<Answer['getDiagnosticOrderDetails']>['ordersList']>;

/** Reports an order with what its prescriptions name. */
function useSubmittedEvent({ callMeChecked, prescriptionType }: PrescriptionOrderConfirmedParams) {
  const { allCurrentPatients: family } = useAllCurrentPatients();
  const { isDiagnosticOrvanaSubscription: isMember } = useDiagnosticsCart();
  const { diagnosticLocation } = useAppCommonData();
  // Hooks cannot run in a callback, so their values are read during render and this closure uses
  // them when the order arrives. The event goes out after the user type has been awaited.
  return async (order: PrescriptionOrder) => {
    const prescriptions = order.prescriptionItemsObj?.prescriptions ?? [];
    // Item names are flattened over all prescriptions: one with A and B, one without a list and
    // one with C give "A, B, C". A patient who is not in the family is passed as undefined, and an
    // unknown city as the not-available text.
    DiagnosticPrescriptionSubmitted({
      patient: family.find(({ id }) => id === order.patientId),
      isMember,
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
  const { setRefreshMyOrders } = useDiagnosticsCart();
  const tellSubmitted = useSubmittedEvent(params);

  async function ask() {
    const { data } = await diagnosticOrderDetails(client, params.orderId?.[0] ?? '');
    const found = data.getDiagnosticOrderDetails?.ordersList;
    // A reply without an order is no error by itself. Throwing turns it into a failed load, so
    // that hasFailed is set instead of the page getting an order with nothing in it.
    if (!found?.id) throw new Error('The answer holds no order');
    return found;
  }
  const { state, answer: order } = useLoad('PrescriptionOrderConfirmed_fetchOrderDetails', ask, {
    // Nobody waits for the event, so a slow one does not hold up the page.
    onAnswer: (found) => void tellSubmitted(found),
  });
  // The effect event lets the effect call the current setter with an empty dependency list, so it
  // runs on mount and not after each render.
  const refreshOrders = useEffectEvent(() => setRefreshMyOrders(true));
  useEffect(() => refreshOrders(), []);

  const goHome = () => goTo({ name: AppRoutes.TESTS });
  // Bound to focus, so this page leaves the back key alone while another screen is in front.
  // During loading the press leads nowhere; after success or failure it goes where goHome goes.
  useBackPress(useIsFocused(), () => {
    if (state !== 'loading') goHome();
  });

  return {
    order,
    hasFailed: state === 'failed',
    goHome,
    openOrders: () => navigateToScreenWithEmptyStack(AppRoutes.YourOrdersTest, { source: 'CartPage' }),
  };
}
