/*
 * Moves a placed order to another patient and tells which orders are exempt from the age limit.
 * The change goes through `settle`, which is given both the request and a way to look the result
 * up in the order itself.
 */
import type { Maybe } from '@/common/maybe';
import type { ShownOrder } from '@/components/shared/orders/labTests/card/model';
import { loadOrderDetails } from '@/components/shared/orders/labTests/loads';
import { shownItems } from '@/components/shared/orders/labTests/order';
import { AppConfig } from '@/config/AppConfig';
import { switchDiagnosticOrderPatientId } from '@/graphql/calls/labTestOrders';
import type { VeloraClient } from '@/graphql/client/client';
import { noResult, settle } from '@/helpers/settle';

export const isForChildren = (itemId: Maybe<number>) =>
  AppConfig.Configuration.DIAGNOSTICS_COVID_ITEM_IDS.includes(Number(itemId));

/** A test for children may go to everybody while it is the only one. */
export function isForAnyAge({ diagnosticOrderLineItems }: ShownOrder) {
  // With a single children's test this gives true; a second shown line makes it false, and so does
  // an order without shown lines.
  const [first, ...others] = shownItems(diagnosticOrderLineItems);
  return !others.length && isForChildren(first?.itemId);
}

export const switchPatient = (client: VeloraClient, { id }: ShownOrder, patientId: string) =>
  settle({
    async send() {
      const { data } = await switchDiagnosticOrderPatientId(client, id ?? '', patientId);
      const { status, message } = data.switchDiagnosticOrderPatientID ?? {};
      // A false or missing status has to throw, or the refusal would count as a success.
      if (!status) throw noResult(status, message);
      return true;
    },
    ask: () => loadOrderDetails(client, id ?? ''),
    // Another patient id gives undefined instead of false, so it is not taken for a result.
    resultIn: (order) => order.patientId === patientId || undefined,
  });
