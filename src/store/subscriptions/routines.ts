/*
 * Loads subscriptions and downloads invoices on request. Both sets of steps run inside reported,
 * so they simply throw on failure and leave the spinner, the logging and the closing SUCCESS or
 * FAILED action to it. A newer request cancels an earlier one of the same kind only.
 */
import dayjs from 'dayjs';
import { put, takeLatest } from 'redux-saga/effects';
import { CommonBugFender } from '@/platform/logging';
import { mimeType } from '@/helpers/mimeType';
import { openFile, saveFile } from '@/platform/files';
import { answerOf, type Request, type Steps } from '../steps';
import { fetchAllUserSubscriptionsWithPlanBenefitsApi, type SubscriptionsRequest } from './serverCalls';
import {
  ActionTypes,
  getFailedActionType,
  getSuccessActionType,
  setSpinner,
  setSubscriptions,
} from './slice';

/** Shows the spinner while the steps run, and tells how they ended. */
const reported = <Payload>(steps: (payload: Payload) => Steps) =>
  function* ({ type, payload }: Request<Payload>): Steps {
    try {
      yield put(setSpinner(true));
      yield* steps(payload);
      yield put({ type: getSuccessActionType(type) });
    } catch (error) {
      void CommonBugFender(type, error);
      yield put({ type: getFailedActionType(type), message: error instanceof Error ? error.message : '' });
    } finally {
      // Also runs when takeLatest cancels the steps; the newer run then turns the spinner on
      // again.
      yield put(setSpinner(false));
    }
  };

const fetchSubscriptions = reported(function* (payload: SubscriptionsRequest) {
  const request = () => fetchAllUserSubscriptionsWithPlanBenefitsApi(payload);
  // A rejected request throws before the put, so the list already held stays.
  yield put(setSubscriptions(yield* answerOf(request)));
});

const downloadInvoice = reported(function* ({ invoiceUrl }: { invoiceUrl: string }) {
  const name = `Velora_Subscription_Invoice${dayjs().format('MMM_D_YYYY_HH_mm')}.pdf`;
  const file = yield* answerOf(() => saveFile(invoiceUrl, name));
  // The type is worked out from the file name and replaces the one that came with the saved file.
  yield* answerOf(async () => openFile({ ...file, type: mimeType(name) }));
});

export function* subscriptionSaga(): Steps {
  yield takeLatest(ActionTypes.FETCH_USER_SUBSCRIPTIONS_WITH_BENEFITS, fetchSubscriptions);
  yield takeLatest(ActionTypes.DOWNLOAD_INVOICE, downloadInvoice);
}
