/*
 * Reads referral campaigns and rewards, and records a referral. Several operation names differ
 * from their root field, and the answer is keyed by the field: `rewardInfo` arrives under
 * `getRewardInfoByRewardType`.
 */
import { graphql } from '@/graphql/graphql';

export const GET_CAMPAIGN_ID_FOR_REFERRER = graphql(`
  query getCampaignInfo {
    getCampaignInfo {
      id
      campaignType
    }
  }
`);

export const GET_REWARD_ID = graphql(`
  query rewardInfo($reward: REWARD_TYPES!) {
    getRewardInfoByRewardType(rewardType: $reward) {
      id
    }
  }
`);

export const GET_HC_REFREE_RECORD = graphql(`
  query rewardDetail($id: String!) {
    getReferralRewardDetails(id: $id) {
      totalRewardValue
      rewardType
      claimed {
        expiryDate
        rewardType
        name
        rewardValue
        txnDate
      }
      pending {
        name
        registrationDate
        rewardEligibility
      }
      referee {
        registrationDate
        name
        rewardValue
        rewardType
        rewardEligibility
      }
    }
  }
`);

/**
 * The variable `referralDataInput` feeds the argument `referralInput`. In neither set of
 * `resend.ts`, so it is not repeatable.
 */
export const INSERT_REFEREE_DATA_TO_REFERRER = graphql(`
  mutation addReferralRecord($referralDataInput: createReferralInput!) {
    addReferralRecord(referralInput: $referralDataInput) {
      id
      rewardStatus
    }
  }
`);
