/*
 * Queries the back end for patient profiles and puts the answer into the shared lists, the auth
 * state and device storage. Two queries lead to the same keep step, which also records which of
 * them answered; the variant with history fills a list of its own and stores nothing. The client
 * is taken from the auth store at each call, since it is replaced when the token changes.
 */
import { StorageKeys } from '@/common/storageKeys';
import { inTime } from '@/common/inTime';
import { sameUser } from '@/common/session';
import { deviceType } from '@/graphql/thisDevice';
import { postCleverTapEvent } from '@/helpers/analytics/senders';
import { CommonBugFender } from '@/platform/logging';
import { appVersion } from '@/platform/device';
import { storage } from '@/platform/storage';
import type { AppCommonData } from '../AppCommonData';
import type { AuthStore, ProfilesAnswer } from './authStore';
import { patientsOf, storedProfiles } from './profiles';

export type ProfileLists = Pick<AppCommonData, 'setSavePatientDetails' | 'setSavePatientDetailsWithHistory'>;

/** Fetches the profiles of the signed-in mobile number and keeps them for the next start. */
export function createProfiles(auth: AuthStore, lists: ProfileLists) {
  async function keep(answer: ProfilesAnswer, isCurrentPatientsAnswer: boolean) {
    // The state changes before the writes start, so screens need not wait for storage.
    lists.setSavePatientDetails(patientsOf(answer));
    auth.change({ signInError: false, allPatients: answer, mobileAPICalled: isCurrentPatientsAnswer });
    // Settled rather than all: a write that fails does not turn a successful fetch into an error.
    await Promise.allSettled([
      storage.set(StorageKeys.currentPatient, JSON.stringify(answer)),
      storage.set(StorageKeys.callByLumyx, String(isCurrentPatientsAnswer)),
    ]);
  }

  async function getPatientApiCall(withHistory = false) {
    // Taken before the first wait, so that it stands for the user who started the call.
    const check = sameUser();
    const mobileNumber = await storage.get(StorageKeys.phoneNumber);
    // Thrown outside the try, so it is neither logged nor answered with stored profiles.
    if (!mobileNumber) throw new Error('No mobile number is signed in');
    try {
      const documents = await import('@/graphql/documents/account/profiles');
      // The country code is added here, so the stored number must come without it: 9800000000 is
      // sent as +919800000000.
      const variables = { mobileNumber: `+91${mobileNumber}` };
      const { client } = auth.get();
      const answer: ProfilesAnswer = await inTime(
        withHistory
          ? client.query({
              query: documents.GET_PATIENTS_MOBILE_WITH_HISTORY,
              variables,
            })
          : client.query({ query: documents.GET_PATIENTS_MOBILE, variables }),
        'Fetching the profiles',
      );
      if (withHistory) lists.setSavePatientDetailsWithHistory(patientsOf(answer));
      else await keep(answer, false);
      return answer;
    } catch (error) {
      // Throws if the user has changed meanwhile, before the stored profiles could be put into the
      // state of the next one.
      check();
      void CommonBugFender('AuthProvider_getPatientApiCall', error);
      // The stored profiles stand in for the answer, yet the error is still thrown, so callers
      // must handle it.
      auth.change({ allPatients: await storedProfiles(), signInError: false });
      throw error;
    }
  }

  // On failure it logs and rethrows, without falling back to stored profiles.
  async function getPatientByLumyx(referralCode = '') {
    try {
      const { GET_CURRENT_PATIENTS } = await import('@/graphql/documents/account/profiles');
      const answer: ProfilesAnswer = await inTime(
        auth.get().client.query({
          query: GET_CURRENT_PATIENTS,
          variables: {
            appVersion,
            deviceType,
            deviceToken: await storedDeviceToken(),
            deviceOS: '',
            referralCode,
          },
        }),
        'Fetching the profiles',
      );
      postCleverTapEvent('Number of Profiles fetched', { count: patientsOf(answer).length });
      await keep(answer, true);
      return answer;
    } catch (error) {
      void CommonBugFender('AuthProvider_getPatientByLumyx', error);
      throw error;
    }
  }

  // Resolves with the answer unless success is true. A query that fails rejects as well, but with
  // an error, so callers must look at the reason to tell the two apart.
  async function checkIsAppDepricated(mobileNumber: string) {
    const { CHECK_DEPRECATED_APP_VERSION } = await import('@/graphql/documents/account/appVersion');
    const answer = await auth.get().client.query({
      query: CHECK_DEPRECATED_APP_VERSION,
      variables: { isAppVersionDeprecatedInput: { os: deviceType, mobileNumber, version: appVersion } },
      fetchPolicy: 'cache-first',
    });
    // This version may go on being used, which callers know by a rejection without a reason.
    if (answer.data.isAppVersionDeprecated?.success) return Promise.reject();
    return answer;
  }

  return { getPatientApiCall, getPatientByLumyx, checkIsAppDepricated };
}

/** Kept as JSON text, or as an empty text after it could not be registered. */
async function storedDeviceToken() {
  try {
    const text = await storage.get(StorageKeys.deviceToken);
    // The text "abc" in quotes gives abc; an empty text or a JSON null gives ''.
    return text ? String(JSON.parse(text) ?? '') : '';
  } catch {
    // Unreadable text counts as no token, so the profiles are fetched all the same.
    return '';
  }
}
