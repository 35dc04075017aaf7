import type { Domain } from '../core/domain.ts';
import { isAppVersionDeprecated } from './appVersion.ts';
import { getOTPOnCall, login, resendOtp, verifyLoginOtp } from './codes.ts';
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

export const account: Domain = {
  name: 'account',
  beforeSignIn: ['login', 'resendOtp', 'getOTPOnCall', 'verifyLoginOtp'],
  Query: {
    login,
    resendOtp,
    getOTPOnCall,
    verifyLoginOtp,
    getCurrentPatients,
    getPatientByMobileNumber,
    isAppVersionDeprecated,
  },
  Mutation: {
    addNewProfile,
    editProfile,
    updatePatient,
    deleteProfile,
    updatePatientMedicalParameters,
    linkUhids,
    unlinkUhids,
  },
};
