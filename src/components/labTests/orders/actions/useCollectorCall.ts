/*
 * Leads from a question to a call in two steps. Asking stores the order and the collector's name,
 * which sets isAsked so that a page can explain the call; proceeding clears them, reports the
 * press to analytics and requests the call through the shared order work. Cancelling only clears
 * them. A request that fails and an answer that refuses both end in an alert.
 */
import { useState } from 'react';
import { inTime } from '@/common/inTime';
import type { Maybe } from '@/common/maybe';
import { useUIElements } from '@/components/ui/UIElementsContext';
import { common } from '@/config/strings/common';
import { diagnostics } from '@/config/strings/labTests';
import { diagnosticExotelCall } from '@/graphql/calls/labTestOrders';
import { useClient } from '@/graphql/client/context';
import { DiagnosticPhleboCallingClicked } from '@/helpers/analytics/labTests/orders';
import { useDiagnosticsCart } from '@/providers/DiagnosticsCart';
import { useCurrentPatient } from '@/providers/patients';
import { useOrderWork } from './useOrderWork';

type Visited = {
  id?: Maybe<string>;
  displayId?: Maybe<string | number>;
  preBookingId?: Maybe<string | number>;
};
type Target = { order: Visited; collectorName: string };

/** Connects the user with who collects the samples. The back end calls both, so neither sees the other's number. */
export function useCollectorCall(issue: string) {
  const client = useClient();
  const patient = useCurrentPatient();
  const { isDiagnosticOrvanaSubscription: isMember } = useDiagnosticsCart();
  const { showVelAlert } = useUIElements();
  // One value holds both the question and its subject, so isAsked cannot be true without an order
  // to call about.
  const [target, setTarget] = useState<Target>();

  const fail = (description: string = diagnostics.phleboCallingError) =>
    showVelAlert({ title: common.uhOh, description });
  // Wrapped so that nothing the runner may pass on becomes the description; the default text is
  // shown.
  const run = useOrderWork(() => fail());

  async function connect(orderId: string) {
    const asked = diagnosticExotelCall(client, orderId);
    const { data } = await inTime(asked, 'Calling the collector');
    const call = data.diagnosticExotelCalling;
    // A missing answer counts as a refusal. An empty or null message is turned into undefined,
    // because a default parameter steps in only for undefined.
    if (!call?.success) fail(call?.errorMessage || undefined);
  }

  return {
    /** Explains the call before it is made. */
    ask: (order: Visited, collectorName: string) => setTarget({ order, collectorName }),
    isAsked: Boolean(target),
    cancel: () => setTarget(undefined),
    proceed() {
      if (!target) return;
      const { order, collectorName } = target;
      const orderId = String(order.id);
      // Takes the explanation away before the request starts; the order and the name were taken
      // out of the target above and stay usable.
      setTarget(undefined);
      DiagnosticPhleboCallingClicked({
        patient,
        isMember,
        orderId,
        collectorName,
        displayId: order.displayId,
        preBookingId: order.preBookingId,
      });
      void run(issue, () => connect(orderId));
    },
  };
}
