import type { Maybe } from '@/common/maybe';
import { getCleverTapCheckoutCompletedEventAttributes } from './builders';
import type { MembershipAttributes } from './membership';
import { PaymentTxnResponse } from './paymentEvents';
import type { Profile, UserTypeAttributes } from './people';
import type { Cart } from './pharmacyCart';
import { attempt, postCleverTapEvent } from './senders';

type Destination = Parameters<typeof getCleverTapCheckoutCompletedEventAttributes>;

/** Health credits paid for the whole order, so the payment screen, which reports the others, never opened. */
export function fireCTEventsForDirectlyPlacingOrderThroughHCs(
  patient: Maybe<Profile>,
  availableHc: Maybe<number | string>,
  userType: Maybe<UserTypeAttributes>,
  addresses: Destination[0],
  storeId: Destination[1],
  stores: Destination[2],
  cart: Cart,
  payment: Maybe<{ paymentStatus?: Maybe<string>; paymentOrderID?: Maybe<string> }>,
  membership: Maybe<MembershipAttributes>,
) {
  const paymentId = payment?.paymentOrderID;
  const send = () => {
    PaymentTxnResponse(
      { mobileNumber: patient?.mobileNumber, vertical: 'pharma', paymentId, availableHc },
      'HEALTH_CREDITS',
      '',
      '',
      payment?.paymentStatus ?? '',
    );
    postCleverTapEvent(
      'Pharmacy Checkout completed',
      getCleverTapCheckoutCompletedEventAttributes(
        addresses,
        storeId,
        stores,
        paymentId ?? '',
        userType,
        [],
        cart,
        membership,
      ),
    );
  };
  attempt(send, 'CT_event_error_on_placing_hc_order');
}
