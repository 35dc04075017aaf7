/*
 * Shows a payment method as a single row built from the method's own facts. The caller's remaining
 * props are spread last, so a value passed in replaces the one worked out here.
 */
import type { PaymentMethod } from '@/components/shared/payment/types';
import { payment } from '@/config/strings/payments';
import { getOfferDescription } from '@/helpers/payments/paymentOffers';
import { MethodRow } from '../MethodRow';
import { isDown, outageOf } from '../outages';

type UsedMethodRowProps = {
  method: PaymentMethod;
  action?: string;
  balance?: string;
  isUsable?: boolean;
  isRuled: boolean;
  onPress: () => void;
};

/** A way to pay that needs nothing but a tap. */
export function UsedMethodRow({ method, ...row }: UsedMethodRowProps) {
  // An outage takes the offer's place, so the row does not advertise a method while trouble with
  // it is reported.
  const outage = outageOf(method);
  return (
    <MethodRow
      name={method.payment_method_name}
      logo={method.image_url}
      outage={outage}
      offer={outage ? undefined : getOfferDescription(method.offers?.[0], method)}
      action={payment.payNow}
      isUsable={!isDown(method)}
      {...row}
    />
  );
}
