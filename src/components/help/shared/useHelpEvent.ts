/*
 * Sends analytics events of the help desk together with the user's patients and membership. A page
 * calls the hook with its source, then the returned function with an event and attributes, such as
 * those from aboutOrder. These are empty without an order id; with an id but no order record, the
 * number stays and the other values are undefined.
 */
import { useSelector } from 'react-redux';
import { needHelpCleverTapEvent } from '@/helpers/analytics/needHelpEvent';
import type { CleverTapEvent } from '@/helpers/analytics/names';
import { getBuWiseStatus, getStorePickupItemName } from '@/helpers/help/orders';
import { useAllCurrentPatients } from '@/providers/patients';
import { holdsMembership, orvanaMembershipSelector } from '@/store/orvanaMembership/slice';
import type { OrderRecord } from '@/components/shared/help/records';

/** Reports what the user does on a page of the help desk. */
export function useHelpEvent(source: string) {
  const { allCurrentPatients, currentPatient } = useAllCurrentPatients();
  const { orvanaPlanValidity } = useSelector(orvanaMembershipSelector);
  const isMember = useSelector(holdsMembership);
  // The function holds the patients and membership of the render that made it. Its promise is not
  // waited for, so reporting does not hold up the page.
  return (event: CleverTapEvent, attributes?: Record<string, unknown>) =>
    void needHelpCleverTapEvent(
      event,
      allCurrentPatients,
      currentPatient,
      orvanaPlanValidity,
      isMember,
      source,
      attributes,
    );
}

/** The order that an issue is about, if it is about any. */
export const aboutOrder = (orderId: string | number | null | undefined, order: OrderRecord | undefined) =>
  orderId
    ? {
        'Order Number': orderId,
        'Order status': order && getBuWiseStatus(order.BU, order),
        'Order title': order && getStorePickupItemName(order.BU, order),
        'Order created date': order?.createdDate,
      }
    : {};
