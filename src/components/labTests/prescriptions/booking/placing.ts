/*
 * Places a booking made from prescriptions and recognises it among the patient's orders by the
 * names of those prescriptions. The shared placement gets a way to ask for orders, a test for the
 * right one and a way to send. Its state lives in the function returned, so use the same one for
 * repeated tries at an order.
 */
import { isEqual } from 'es-toolkit/predicate/isEqual';
import { diagnosticSaveBookHcCollectionV2, getDiagnosticsOrder } from '@/graphql/calls/labTestOrders';
import type { VeloraClient } from '@/graphql/client/client';
import { createPlacement } from '@/helpers/placement';
import { noResult, SaveError } from '@/helpers/settle';
import type { BookingInput } from '../../checkout/placing/inputs';

/** An order by the names of its prescriptions: their addresses may be new each time. */
type Order = { id: string; names: string[] };

/** The latest orders; a new one is the first of them. */
const PAGE = 20;

/**
 * A missing name becomes an empty string and is not dropped, so the positions still match when
 * lists are compared.
 */
const namesIn = (prescriptions?: readonly ({ prescriptionName?: string | null } | null)[] | null) =>
  (prescriptions ?? []).map((one) => one?.prescriptionName ?? '');

async function askForOrders(client: VeloraClient, mobileNumber: string, patientId: string): Promise<Order[]> {
  const { data } = await getDiagnosticsOrder(client, mobileNumber, PAGE, 1, patientId);
  // Cart orders and orders without an id are left out, so they cannot be taken for this one.
  return (data.getDiagnosticOrdersListByMobile?.ordersList ?? []).flatMap((order) =>
    order?.id && order.isNonCartOrder
      ? { id: order.id, names: namesIn(order.prescriptionItemsObj?.prescriptions) }
      : [],
  );
}

async function send(client: VeloraClient, input: BookingInput): Promise<Order> {
  const { data } = await diagnosticSaveBookHcCollectionV2(client, input);
  const results = data.saveDiagnosticBookHCOrderv2?.patientsObjWithOrderIDs ?? [];
  const id = results[0]?.orderID;
  // A refusal is looked for in all results before the id, so an order refused in part fails even
  // if the first result has an id.
  if (results.some((one) => one?.status === false)) throw new SaveError('refused');
  if (!id) throw noResult();
  return { id, names: namesIn(input.patientObjWithLineItems?.[0]?.prescriptions) };
}

/** Places one order from prescriptions, however often it is tried, and gives its id. */
export function createPrescriptionOrder() {
  const place = createPlacement<string[], Order>();
  return async (client: VeloraClient, mobileNumber: string, input: BookingInput) => {
    const [visit] = input.patientObjWithLineItems ?? [];
    const patientId = visit?.patientID ?? '';
    const { id } = await place({
      patientId,
      sent: namesIn(visit?.prescriptions),
      ask: () => askForOrders(client, mobileNumber, patientId),
      // Length and order count too: a.pdf, b.pdf does not match b.pdf, a.pdf.
      holds: ({ names }, sent) => isEqual(names, sent),
      send: () => send(client, input),
    });
    return id;
  };
}
