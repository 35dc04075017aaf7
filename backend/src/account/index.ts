/*
 * Gathers the account operations from their modules into one domain, split into queries and
 * mutations. The keys are the operation names, so renaming a resolver function renames its
 * operation too. The sign-in operations stand among the queries, although they create and use up
 * codes.
 */
import type { Domain } from '../core/domain.ts';
import {
  deletePatientAddress,
  getPatientAddressList,
  makeAdressAsDefault,
  savePatientAddress,
  updatePatientAddress,
} from './addresses.ts';
import { isAppVersionDeprecated, updatePatientAppVersion } from './appVersion.ts';
import { getOTPOnCall, login, resendOtp, verifyLoginOtp } from './codes.ts';
import { addVoipPushToken, deleteDeviceToken, getDeviceCodeCount, saveDeviceToken } from './devices.ts';
import { addPatientFeedback, getPatientFeedback } from './feedback.ts';
import {
  getPatientNotificationSettings,
  savePatientNotificationSettings,
  updateWhatsAppStatus,
} from './preferences.ts';
import {
  addNewProfile,
  deleteProfile,
  editProfile,
  getCurrentPatients,
  getPatientByMobileNumber,
  linkUhids,
  unlinkUhids,
  updatePatient,
  updatePatientMedicalParameters,
} from './profiles.ts';
import {
  addReferralRecord,
  getCampaignInfo,
  getReferralRewardDetails,
  getRewardInfoByRewardType,
} from './referral.ts';
import { getSegmentForScreens, getUserProfileType } from './segments.ts';

/**
 * Used twice below, for the list of names and for the resolvers themselves, so the two cannot
 * drift apart. An operation added here lands in both; one that needs a signed-in caller belongs
 * directly under Query or Mutation instead.
 */
const beforeSignIn = { login, resendOtp, getOTPOnCall, verifyLoginOtp };

export const account: Domain = {
  name: 'account',
  beforeSignIn: Object.keys(beforeSignIn),
  Query: {
    ...beforeSignIn,
    getCurrentPatients,
    getPatientByMobileNumber,
    isAppVersionDeprecated,
    getPatientAddressList,
    getDeviceCodeCount,
    getPatientNotificationSettings,
    getCampaignInfo,
    getRewardInfoByRewardType,
    getReferralRewardDetails,
    getPatientFeedback,
    getSegmentForScreens,
    getUserProfileType,
  },
  Mutation: {
    addNewProfile,
    editProfile,
    updatePatient,
    deleteProfile,
    updatePatientMedicalParameters,
    linkUhids,
    unlinkUhids,
    savePatientAddress,
    updatePatientAddress,
    deletePatientAddress,
    makeAdressAsDefault,
    saveDeviceToken,
    addVoipPushToken,
    deleteDeviceToken,
    updatePatientAppVersion,
    savePatientNotificationSettings,
    updateWhatsAppStatus,
    addReferralRecord,
    addPatientFeedback,
  },
};
