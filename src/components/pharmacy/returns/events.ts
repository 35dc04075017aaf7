/*
 * Gathers the patient, the membership and the order into one analytics event, and hands back a
 * function that sends it for a given step. What the caller passes in wins over the order where
 * both have a value, as with the order id.
 */
import { useSelector } from 'react-redux';
import { readJson } from '@/components/shared/orders/medicines/order';
import type { ReturnedOrder } from '@/components/shared/orders/medicines/returns';
import { getCleverTapOrvanaMemberValues } from '@/helpers/analytics/membership';
import type { CleverTapEvent } from '@/helpers/analytics/names';
import { nameOf } from '@/helpers/analytics/people';
import { postCleverTapEvent } from '@/helpers/analytics/senders';
import { uniqueId } from '@/platform/device';
import { useAppCommonData } from '@/providers/AppCommonData';
import { useCurrentPatient } from '@/providers/patients';
import { pharmacyOrvanaAttributesSelector } from '@/store/orvanaMembership/slice';

const UNKNOWN = 'NA';

/**
 * Narrows the known event names to those starting with `RETURN_`, so an unknown step fails to
 * compile.
 */
type Step = Extract<CleverTapEvent, `RETURN_${string}`>;

type Particulars = {
  /** Where it is not reported as the order has it. */
  orderId?: number | string | null;
  /**
   * Leaving the key out and giving it with null differ: without the key the event says 'NA', with
   * null or undefined it carries no value.
   */
  returnRequestId?: string | null;
  requestStatus?: string | null;
  refundPreference?: string;
  /** The status whose date is reported as the delivery's; without it the latest status counts. */
  deliveredAs?: string;
};

/** Every step of a return is one event, told apart by "Clicked At". */
export function useReturnEvent(order: ReturnedOrder | null | undefined) {
  const patient = useCurrentPatient();
  const { pharmacyUserType } = useAppCommonData();
  const { 'Orvana Membership Added': membership } = useSelector(pharmacyOrvanaAttributesSelector);

  // The date comes from the first entry with the wanted status: with `deliveredAs` 'DELIVERED' and
  // a current status of 'RETURN_REFUND_INITIATED', it is that of the delivery. The event goes out
  // only after the device id is known or has failed, and a failure costs just that field, not the
  // event.
  return async (step: Step, given: Particulars = {}) => {
    const deliveredAs = given.deliveredAs ?? order?.currentStatus;
    const delivery = order?.medicineOrdersStatus?.find(({ orderStatus }) => orderStatus === deliveredAs);
    postCleverTapEvent('Pharmacy Return Request FE', {
      'Clicked At': step,
      'Store Code': readJson<{ storeCode?: string }>(order?.shopAddress)?.storeCode,
      'Return Order ID': 'returnRequestId' in given ? (given.returnRequestId ?? undefined) : UNKNOWN,
      'Return Order Status': given.requestStatus || UNKNOWN,
      'Return Requested Date': UNKNOWN,
      'Order ID': given.orderId ?? order?.orderAutoId,
      'Order place date': order?.createdDate,
      'Order Deliver Date': delivery?.statusDate ?? UNKNOWN,
      'Patient name': nameOf(patient),
      'Patient uhid': patient?.uhid,
      'User type': pharmacyUserType || undefined,
      'Orvana member': getCleverTapOrvanaMemberValues(membership),
      'Device ID': await uniqueId().catch(() => undefined),
      Source: 'App',
      'Refund preference selected': given.refundPreference ?? UNKNOWN,
    });
  };
}
