/*
 * Fills a cart from an earlier order that a push message names. The order is fetched and reduced
 * to medicine lines and prescriptions; the lines are saved first, then the prescriptions, and the
 * user hears of success only after the last save. The cart is that of the order's patient, who
 * need not be the selected one. A failed fetch ends the work early, while a later failure is told
 * in an alert.
 */
import { getMedicineDetailsApi } from '@/api/pharmacy';
import { GET_MEDICINE_ORDER_OMS_DETAILS_WITH_ADDRESS } from '@/graphql/documents/pharmacy/orders';
import type { ResultOf } from '@/graphql/graphql';
import { handleGraphQlError } from '@/helpers/errorAlert';
import { nameOfOrder } from '@/helpers/pharmacy/ePrescriptions';
import { fullName } from '@/helpers/text';
import { CommonBugFender } from '@/platform/logging';
import { PharmacyActionTypes } from '@/store/actionTypes';
import { cartChangesArrived } from '@/store/pharmacyCart/changes';
import type { CartChange } from '@/store/pharmacyCart/serverCalls';
import { store } from '@/store/store';
import type { PushHandler, PushHost } from './types';

type Order = NonNullable<
  NonNullable<
    ResultOf<typeof GET_MEDICINE_ORDER_OMS_DETAILS_WITH_ADDRESS>['getMedicineOrderOMSDetailsWithAddress']
  >['medicineOrderDetails']
>;
type CartInput = CartChange['cartInputDataV2'];

/**
 * The ID arrives as text: '7' becomes 7, while a missing or unreadable one becomes 0. An answer
 * without an order throws, so the caller handles it like a failed request.
 */
async function fetchOrder(orderId: string | undefined, { client, patient }: PushHost) {
  const { data } = await client.query({
    query: GET_MEDICINE_ORDER_OMS_DETAILS_WITH_ADDRESS,
    variables: { orderAutoId: Number.parseInt(orderId || '0', 10) || 0, patientId: patient?.id },
  });
  const order = data.getMedicineOrderOMSDetailsWithAddress?.medicineOrderDetails;
  if (!order) throw new Error('There is no such order');
  return order;
}

/**
 * Items without a SKU are dropped. A missing quantity counts as 1, but an explicit 0 stays 0.
 */
const linesOf = ({ medicineOrderLineItems }: Order) =>
  (medicineOrderLineItems ?? []).flatMap((item) =>
    item?.medicineSKU ? [{ medicineSKU: item.medicineSKU, quantity: item.quantity ?? 1 }] : [],
  );

/**
 * Empty pieces are kept, because `prescriptionsOf` pairs two such lists by position: 'a, ,c' gives
 * 'a', '' and 'c'.
 */
const piecesOf = (list: string | null | undefined) => list?.split(',').map((piece) => piece.trim()) ?? [];

function prescriptionsOf(order: Order, uhid: string | null | undefined) {
  const ids = piecesOf(order.lumyxPrescriptionFileId);
  const meta = {
    doctorName: order.consultInfo?.doctorName || nameOfOrder(order.id),
    createdAt: order.createdDate,
  };
  // Empty addresses are dropped only after `index` is known. With the addresses 'a,,c' and the IDs
  // '1,2,3', a keeps 1 and c keeps 3; filtering the list first would give c the ID 2.
  return piecesOf(order.prescriptionImageUrl).flatMap((fileUrl, index) =>
    fileUrl ? [{ fileUrl, lumyxFileId: ids[index], uhid, appointmentId: order.appointmentId, meta }] : [],
  );
}

/** Changes a medicine cart, and resolves once the back end has saved the change. */
async function change(type: string, cartInputDataV2: CartInput, { client }: PushHost) {
  store.dispatch({ type, payload: { cartInputDataV2, client } });
  // The dispatch does not report how the saving went, so this waits for the patient's changes and
  // turns a negative answer into an exception for the caller's catch.
  if (!(await cartChangesArrived(cartInputDataV2.patientId))) throw new Error('The cart was not saved');
}

/** Puts what an order held, with its prescriptions, into the cart of the patient for whom it was. */
export const addOrderToCart: PushHandler = async ({ orderId }, host, isInFront) => {
  let order: Order;
  try {
    order = await fetchOrder(orderId, host);
  } catch (error) {
    void CommonBugFender('NotificationListener_GET_MEDICINE_ORDER_OMS_DETAILS', error);
    // Only a user who has tapped the notification expects something, and is told of the failure.
    if (!isInFront) handleGraphQlError(error, 'We could not find this order among yours.');
    // Ends here because everything below needs `order`; the failure has been dealt with above.
    return;
  }
  // An order that names no patient goes to the selected one.
  const patientId = order.patient?.id ?? host.patient?.id ?? '';
  // Decides the wording of the alert, and whether the prescriptions get the selected patient's
  // hospital ID, which must not be put on those of a relative.
  const isOwn = patientId === host.patient?.id;
  const lines = linesOf(order);
  try {
    const details = Promise.all(lines.map(({ medicineSKU }) => getMedicineDetailsApi(medicineSKU)));
    await Promise.all([
      change(PharmacyActionTypes.ADD_TO_CART, { medicineOrderCartLineItems: lines, patientId }, host),
      details,
    ]);
    // One at a time: each save is confirmed before the next is dispatched, and the first failure
    // leaves out the rest and the message of success.
    for (const prescription of prescriptionsOf(order, isOwn ? host.patient?.uhid : undefined))
      await change(
        PharmacyActionTypes.UPLOAD_PRESCRIPTIONS,
        { prescriptionDetails: [prescription], prescriptionType: 'UPLOADED', patientId },
        host,
      );
    host.showVelAlert({
      title: 'Hey there! :)',
      description: isOwn
        ? 'Your medicines have been added to your cart.'
        : `The medicines have been added to the cart of ${fullName(order.patient)}.`,
    });
  } catch (error) {
    void CommonBugFender('NotificationListener_getMedicineDetailsApi', error);
    host.showVelAlert({ title: 'Uh oh.. :(', description: 'Something went wrong.' });
  }
};
