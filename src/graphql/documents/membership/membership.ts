import { graphql } from '@/graphql/graphql';

export const GET_ALL_USER_SUSBSCRIPTIONS_WITH_PLAN_BENEFITS = graphql(`
  query GetAllUserSubscriptionsWithPlanBenefitsV2($mobile_number: String!) {
    GetAllUserSubscriptionsWithPlanBenefitsV2(mobile_number: $mobile_number) {
      code
      success
      message
      response
    }
  }
`);

export const GET_SUBSCRIPTIONS_OF_USER_BY_STATUS = graphql(`
  query GetSubscriptionsOfUserByStatus($mobile_number: String!, $status: [String!]!) {
    GetSubscriptionsOfUserByStatus(mobile_number: $mobile_number, status: $status) {
      code
      success
      message
      response
    }
  }
`);

export const GET_PLAN_DETAILS_BY_PLAN_ID = graphql(`
  query GetPlanDetailsByPlanId($plan_id: String!) {
    GetPlanDetailsByPlanId(plan_id: $plan_id) {
      response {
        _id
        name
        plan_id
        plan_summary
      }
    }
  }
`);

export const CREATE_USER_SUBSCRIPTION = graphql(`
  mutation CreateUserSubscription($userSubscription: CreateUserSubscriptionInput!) {
    CreateUserSubscription(UserSubscription: $userSubscription) {
      code
      success
      message
      response {
        _id
        mobile_number
        status
        start_date
        end_date
        group_plan {
          name
          plan_id
        }
      }
    }
  }
`);

export const CANCELL_SUBSCRIPTION = graphql(`
  mutation CancelSubscription($CancelSubscriptionInput: CancelSubscriptionInput!) {
    CancelSubscription(CancelSubscriptionInput: $CancelSubscriptionInput) {
      code
      success
      message
      response {
        mobile_number
        status
        _id
        start_date
        end_date
      }
    }
  }
`);

export const GET_ALL_GROUP_BANNERS_OF_USER = graphql(`
  query GetAllGroupBannersOfUser(
    $mobile_number: String!
    $banner_context: String!
    $user_state: UserState
    $banner_display_type: [BannerDisplayType!]
  ) {
    GetAllGroupBannersOfUser(
      mobile_number: $mobile_number
      banner_context: $banner_context
      user_state: $user_state
      banner_display_type: $banner_display_type
    ) {
      code
      success
      message
      response {
        _id
        is_active
        banner
        banner_template_info
        cta_action
        meta
        banner_display_type
      }
    }
  }
`);

export const GET_ORVANA_SAVINGS_OF_USER_BY_MOBILE = graphql(`
  query GetOrvanaSavingsOfUserByMobile($mobile_number: String!) {
    GetOrvanaSavingsOfUserByMobile(mobile_number: $mobile_number) {
      code
      success
      message
      response
    }
  }
`);

export const GET_ONEVELORA_USER = graphql(`
  query getOneVeloraUser($patientId: String!) {
    getOneVeloraUser(patientId: $patientId) {
      name
      earnedHC
      availableHC
      tier
      burnedCredits
      blockedCredits
    }
  }
`);

export const GET_ONEVELORA_USER_AVAILABLE_HC = graphql(`
  query getOneVeloraUser($patientId: String!) {
    getOneVeloraUser(patientId: $patientId) {
      availableHC
    }
  }
`);

export const GET_ONEVELORA_USERTXNS = graphql(`
  query getOneVeloraUserTransactions {
    getOneVeloraUserTransactions {
      earnedHC
      transactionDate
      grossAmount
      netAmount
      businessUnit
      redeemedHC
    }
  }
`);

export const INITIATE_CALL_FOR_PARTNER = graphql(`
  query initiateCallForPartner($mobileNumber: String!, $benefitId: String!, $userSubscriptionId: String) {
    initiateCallForPartner(
      mobileNumber: $mobileNumber
      benefitId: $benefitId
      userSubscriptionId: $userSubscriptionId
    ) {
      success
    }
  }
`);

export const API_VERIFY_CORPORATE_EMAIL_FOR_SUBSCRIPTION_ACTIVATION = graphql(`
  mutation VerifyCorporateEmailForSubscriptionActivation($mobile_number: String!, $email: String!) {
    VerifyCorporateEmailForSubscriptionActivation(mobile_number: $mobile_number, email: $email) {
      code
      success
      message
    }
  }
`);

export const API_VERIFY_CORPORATE_EMAIL_OTP_AND_SUBSCRIBE = graphql(`
  mutation VerifyCorporateEmailOtpAndActivateSubscription(
    $email: String!
    $otp: String!
    $login_type: String!
    $mobile_number: String!
  ) {
    VerifyCorporateEmailOtpAndActivateSubscription(
      email: $email
      otp: $otp
      login_type: $login_type
      mobile_number: $mobile_number
    ) {
      code
      success
      message
    }
  }
`);
