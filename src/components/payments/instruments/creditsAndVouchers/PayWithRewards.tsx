/*
 * Lists the reward methods that this app version supports, one row each, and hands a press on to
 * the caller with the code and the balance. Outages, eligibility and offers are settled per row
 * from the method itself, so nothing is stored here. In the sheet the section goes without its
 * title and takes the sheet's margins.
 */
import type { PaymentMethod } from '@/components/shared/payment/types';
import { payment } from '@/config/strings/payments';
import { PAYMENT_METHOD_CODE } from '@/config/tables/paymentMethods';
import { plainRupees } from '@/helpers/money';
import { getOfferDescription, paymentModeVersionCheck } from '@/helpers/payments/paymentOffers';
import type { PayByRewards } from '../../sections';
import { postPaymentMethodExpandEvent } from '../instrumentEvents';
import { MethodRow } from '../MethodRow';
import { outageOf } from '../outages';
import { PaymentSection } from '../PaymentSection';
import { sheetStyle } from './sheetStyle';

type PayWithRewardsProps = {
  methods: PaymentMethod[];
  onPressPayWithRewards: PayByRewards;
  popUp?: boolean;
};

/** Reward points of partners that pay like money. */
export function PayWithRewards({ methods, onPressPayWithRewards, popUp }: PayWithRewardsProps) {
  const rewards = methods.filter(
    (method) =>
      method.payment_method_code === PAYMENT_METHOD_CODE.TWID &&
      paymentModeVersionCheck(method.minimum_supported_version),
  );
  return (
    <PaymentSection title={popUp ? undefined : 'REWARDS'} style={popUp && sheetStyle}>
      {rewards.map((method, index) => {
        // Missing details make a row unusable, since is_eligible must be exactly true. A balance
        // of 0 hides the balance text but does not block an eligible row. An outage blocks the row
        // and takes the place of the offer.
        const { payment_method_code: code, payment_method_name: name, reward_details: details } = method;
        const outage = outageOf(method);
        return (
          <MethodRow
            key={code}
            logo={method.image_url}
            name={name}
            balance={details?.balance ? `Redeemable Balance : ${plainRupees(details.balance)}` : undefined}
            outage={outage}
            offer={outage ? undefined : getOfferDescription(method.offers?.[0], method)}
            action={payment.payNow}
            isUsable={!outage && details?.is_eligible === true}
            isRuled={index > 0}
            onPress={() => {
              // The event goes out before the callback, and both get an empty string when the
              // method has no name or code.
              postPaymentMethodExpandEvent(name ?? '', payment.Reward);
              onPressPayWithRewards(code ?? '', false, details?.balance);
            }}
          />
        );
      })}
    </PaymentSection>
  );
}
