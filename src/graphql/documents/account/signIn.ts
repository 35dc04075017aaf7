/*
 * Signs a user in by one-time code. All four are queries by kind, yet `actingQueries` in
 * `resend.ts` lists them, so none is repeatable. A renamed operation would pass for a harmless
 * read and could be sent twice.
 */
import { graphql } from '@/graphql/graphql';

export const LOGIN = graphql(`
  query Login($mobileNumber: String!, $loginType: LOGIN_TYPE!, $hashCode: String) {
    login(mobileNumber: $mobileNumber, loginType: $loginType, hashCode: $hashCode) {
      status
      message
      loginId
    }
  }
`);

export const RESEND_OTP = graphql(`
  query resendOtp($mobileNumber: String!, $loginType: LOGIN_TYPE!, $id: String!) {
    resendOtp(mobileNumber: $mobileNumber, loginType: $loginType, id: $id) {
      status
      message
      loginId
    }
  }
`);

/**
 * A wrong code can come back as ordinary data, with `incorrectAttempts` and `isBlocked`, so check
 * these too.
 */
export const VERIFY_LOGIN_OTP = graphql(`
  query verifyLoginOtp($otpVerificationInput: OtpVerificationInput) {
    verifyLoginOtp(otpVerificationInput: $otpVerificationInput) {
      status
      authToken
      isBlocked
      reason
      incorrectAttempts
    }
  }
`);

export const GET_OTP_ON_CALL = graphql(`
  query getOTPOnCall($mobileNumber: String, $loginType: LOGIN_TYPE, $id: String!) {
    getOTPOnCall(mobileNumber: $mobileNumber, loginType: $loginType, id: $id) {
      status
      loginId
      message
    }
  }
`);
