import type { PartnerSubscription, OrvanaBenefit } from '@/helpers/membership/heldPlans';
import type { CorporatePage } from '../../loads/corporatePage';

/** What a tap on a benefit is to do, in the words of the back end. */
export type BenefitUse = {
  type?: string;
  /** A code, an address to write to or, for a chat, a telephone number. */
  action?: string;
  message?: string;
  /** Uses left in this period. */
  availableCount?: number;
  id?: string;
  /** The name by which events report a partner's benefit. */
  eventName?: string;
  cmsIdentifier?: string;
  redirectUrl?: string;
};

export const benefitUse = ({ benefitCtaAction: button, availableCount, _id }: OrvanaBenefit): BenefitUse => ({
  type: button.type,
  action: button.action,
  message: button.message,
  availableCount,
  id: _id,
});

/** The page of an employer names the benefit; how much of it is left stands in the plan. */
export function pageItemUse(
  item: CorporatePage['packageBenefitData'][number],
  plan?: PartnerSubscription,
): BenefitUse {
  const { benefitIdentifier: cmsIdentifier, redirectUrl } = item;
  const benefit = plan?.benefits.find((one) => one.cmsIdentifier === cmsIdentifier);
  return {
    type: item.benefitCTAType,
    action: item.benefitCTAAction,
    availableCount: benefit?.availableCount ?? 0,
    id: benefit?._id,
    cmsIdentifier,
    redirectUrl,
  };
}
