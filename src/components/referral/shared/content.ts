/*
 * Reads the texts of the referral pages from the store, so that a change there renders the pages
 * again. Missing groups become empty objects and missing lists become empty arrays; groups nested
 * deeper may still be undefined, so callers need their own fallback.
 */
import { useSelector } from 'react-redux';
import type { refAndEarn } from '@/config/strings/referral';
import { referralProgramSelector } from '@/store/referralProgram/slice';

/** The operator may leave out whatever he likes; what is absent shows as empty. */
type Given<Content> = Content extends string
  ? string
  : Content extends readonly (infer Entry)[]
    ? readonly Entry[]
    : { [Name in keyof Content]?: Given<Content[Name]> };
type Texts = typeof refAndEarn;

/**
 * Checks that the content is a list, but not what its entries look like.
 */
const listOf = <Entry>(content: unknown) => (Array.isArray(content) ? (content as Entry[]) : []);

/** The texts of the referral pages. */
export function useReferralContent() {
  const slice = useSelector(referralProgramSelector);
  return {
    global: (slice.referralGlobalData ?? {}) as Given<Texts['global']>,
    invite: (slice.shareReferrerLinkData ?? {}) as Given<Texts['shareReferrerLink']>,
    rewards: (slice.yourRewardsScreenData ?? {}) as Given<Texts['yourRewards']>,
    congratulation: (slice.congratulationPageData ?? {}) as Given<Texts['congratulationPage']>,
    terms: listOf<Texts['refererTermsAndCondition'][number]>(slice.refererTermsAndConditionData),
    questions: listOf<Texts['refererFAQs'][number]>(slice.refererFAQsData),
  };
}
