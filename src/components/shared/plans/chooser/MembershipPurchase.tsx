/*
 * Sells a plan in two stages: the picker while `isOpen` is true, then the activation screen once a
 * purchase has reported its result. The picker hands that result to `tell`, which reduces it to a
 * paid flag and an end date in local state. The activation is shown for as long as that state is
 * set, whatever `isOpen` says.
 */
import { useState } from 'react';
import { useSelector } from 'react-redux';
import { OrvanaMembershipActivation } from '../activation/OrvanaMembershipActivation';
import { banner_context } from '@/config/strings/codes';
import { useFetchHealthCredits } from '@/components/shared/payment/customer/useFetchHealthCredits';
import { orvanaMembershipSelector } from '@/store/orvanaMembership/slice';
import type { OrvanaMembershipPlansProps, PurchaseResult } from './model';
import { OrvanaMembershipPlans } from './OrvanaMembershipPlans';

export type MembershipPurchaseProps = Pick<OrvanaMembershipPlansProps, 'membershipPlans' | 'issue'> & {
  isOpen: boolean;
  onClose: () => void;
  /** A `banner_context`. */
  from: string;
  source: string;
  /**
   * Goes to the picker alone; the activation screen gets `activationEventSource`.
   */
  orvanaEventSource: string;
  /** The `orvanaEventSource` for what follows a purchase. */
  activationEventSource: string;
  screenName?: string;
  /** The user has read how the purchase ended, whichever way. */
  onEnded?: () => void;
};

export function MembershipPurchase({ isOpen, onClose, ...props }: MembershipPurchaseProps) {
  const { from, source, orvanaEventSource } = props;
  const { healthCredits } = useFetchHealthCredits('', { issue: 'fetchingOneVeloraUser' });
  const { orvanaPlanValidity } = useSelector(orvanaMembershipSelector);
  // Kept apart from `isOpen`, so the outcome can still be shown after the picker has closed. It
  // lives in this component, so the owner must keep it mounted until the purchase has ended.
  const [bought, setBought] = useState<{ isPaid: boolean; endDate?: string | null }>();

  function tell({ data }: PurchaseResult) {
    const { status, end_date: endDate } = data.CreateUserSubscription?.response ?? {};
    // Only the exact status `PAYMENT_FAILED` clears the paid flag. The end date is kept as it
    // came; when it is empty, the validity from the store is shown instead.
    setBought({ isPaid: status !== 'PAYMENT_FAILED', endDate });
  }

  return (
    <>
      {isOpen && (
        <OrvanaMembershipPlans
          from={from}
          source={source}
          orvanaEventSource={orvanaEventSource}
          screenName={props.screenName}
          isModal
          buyNow
          membershipPlans={props.membershipPlans}
          issue={props.issue}
          healthCredits={healthCredits}
          closeModal={onClose}
          onPurchaseWithHCCallback={tell}
        />
      )}
      {bought && (
        <OrvanaMembershipActivation
          visible
          defaultOrvanaPlan={{}}
          orvanaPaymentDone={bought.isPaid}
          orvanaPlanValidity={bought.endDate ? { endDate: bought.endDate } : orvanaPlanValidity}
          from={banner_context.MEMBERSHIP_DETAILS}
          orvanaEventSource={props.activationEventSource}
          closeModal={() => {
            // Clearing the result takes the activation screen away and lets a later purchase show
            // its own.
            setBought(undefined);
            props.onEnded?.();
          }}
        />
      )}
    </>
  );
}
