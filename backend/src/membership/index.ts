/*
 * Gathers the membership resolvers and the picture routes into the one object that describes this
 * domain. It holds no logic of its own; the work is done in the imported modules.
 */
import type { Domain } from '../core/domain.ts';
import { initiateCallForPartner } from './benefits.ts';
import {
  VerifyCorporateEmailForSubscriptionActivation,
  VerifyCorporateEmailOtpAndActivateSubscription,
} from './corporate.ts';
import {
  GetAllUserSubscriptionsWithPlanBenefits,
  GetAllUserSubscriptionsWithPlanBenefitsV2,
  GetCashbackDetailsOfPlanById,
  GetOrvanaSavingsOfUserByMobile,
  GetPlanDetailsByPlanId,
  GetSubscriptionsOfUserByStatus,
} from './membership.ts';
import { membershipPictures } from './membershipPictures.ts';
import { CancelSubscription, CreateUserSubscription } from './subscriptions.ts';

/**
 * The shorthand keys make each function's name the name of its field, so renaming a function
 * changes what clients must ask for. initiateCallForPartner stands under Query although it counts
 * a use and sends a call, so asking it twice does both twice.
 */
export const membership: Domain = {
  name: 'membership',
  Query: {
    GetAllUserSubscriptionsWithPlanBenefitsV2,
    GetAllUserSubscriptionsWithPlanBenefits,
    GetSubscriptionsOfUserByStatus,
    GetPlanDetailsByPlanId,
    GetCashbackDetailsOfPlanById,
    GetOrvanaSavingsOfUserByMobile,
    initiateCallForPartner,
  },
  Mutation: {
    CreateUserSubscription,
    CancelSubscription,
    VerifyCorporateEmailForSubscriptionActivation,
    VerifyCorporateEmailOtpAndActivateSubscription,
  },
  routes: membershipPictures,
};
