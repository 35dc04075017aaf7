/** Calls that a screen can ask the home screen to make again, because it changed what they answer. */
export const apiCallEnums = {
  orvanaSavings: 'GetOrvanaSavingsOfUserByMobile',
  getAllBanners: 'GetAllGroupBannersOfUser',
  getUserSubscriptions: 'GetSubscriptionsOfUserByStatus',
  getUserSubscriptionsV2: 'GetAllUserSubscriptionsWithPlanBenefitsV2',
  oneVelora: 'getOneVeloraUser',
  pharmacyUserType: 'getUserProfileType',
  getPlans: 'GetPlanDetailsByPlanId',
  plansCashback: 'GetCashbackDetailsOfPlanById',
} as const;
