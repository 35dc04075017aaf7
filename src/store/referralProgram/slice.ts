/*
 * Holds what the referral pages show, with setters generated from the keys of the initial state.
 * Renaming a field therefore renames its action, and the exported names have to follow.
 */
import { createSlice } from '@reduxjs/toolkit';
import { settersOf } from '../setters';

/** Contents of a referral page, as the operator's remote settings give them. */
type PageContent = Record<string, unknown> | null;

/**
 * Each key yields one setter, as rewardId yields setRewardId. The setter of refreeReward replaces
 * the whole object, so its payload has to bring all three values.
 */
const initialState = {
  rewardId: '',
  agentReferralCode: '',
  campaignId: '',
  campaignName: '',
  referralMainBanner: null as PageContent,
  shareReferrerLinkData: null as PageContent,
  yourRewardsScreenData: null as PageContent,
  congratulationPageData: null as PageContent,
  refererTermsAndConditionData: null as PageContent,
  refererFAQsData: null as PageContent,
  referrerInnerBannerData: null as PageContent,
  referrerLink: '',
  refreeReward: {
    isRefree: null as boolean | null,
    rewardValue: null as number | null,
    rewardExpirationDate: '',
  },
  referralGlobalData: null as PageContent,
};

/**
 * Taken out of the generated setters to be registered under another action name; the field it
 * writes stays referrerInnerBannerData.
 */
const { setReferrerInnerBannerData, ...setters } = settersOf(initialState);

const slice = createSlice({
  name: 'referralProgram',
  initialState,
  reducers: {
    ...setters,
    setReferrerInnerBannerConent: setReferrerInnerBannerData,
    resetReferralSlice: () => initialState,
  },
});

export const {
  setRewardId,
  setAgentReferralCode,
  setCampaignId,
  setCampaignName,
  setReferrerLink,
  setRefreeReward,
  setReferralGlobalData,
  setReferralMainBanner,
  setShareReferrerLinkData,
  setYourRewardsScreenData,
  setCongratulationPageData,
  setRefererTermsAndConditionData,
  setRefererFAQsData,
  setReferrerInnerBannerConent,
  resetReferralSlice,
} = slice.actions;
export const referralProgramSelector = (state: { referralProgram: typeof initialState }) =>
  state.referralProgram;
export default slice.reducer;
