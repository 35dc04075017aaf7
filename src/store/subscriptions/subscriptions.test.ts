/*
 * Drives the subscription routines and selectors through the shared store, by dispatching a
 * request or a list and reading the result back. Waiting for the spinner to go off serves for
 * success and failure alike, since the routine clears it in both cases.
 */
import { waitFor } from '@testing-library/react-native';
import { authorizeHttpClient } from '@/providers/auth/httpAuthorization';
import * as files from '@/platform/files';
import { signInForTests } from '../../../jest/signIn';
import { store } from '../store';
import type { Subscription } from './serverCalls';
import { ActionTypes, resetSubscriptions, selectors, setSubscriptions } from './slice';

const { isSpinnerActive, getSubscriptions, getSubscriptionsIds } = selectors;
const read = <Value>(selector: (state: ReturnType<typeof store.getState>) => Value) =>
  selector(store.getState());
const isIdle = () => waitFor(() => expect(read(isSpinnerActive)).toBe(false));

// The store outlives each test, and a list left in it would be merged into the next. The first
// reset also makes withRoutines load the routines, because its type starts with 'subscriptions/'.
beforeEach(() => store.dispatch(resetSubscriptions()));

test("loads a member's subscriptions; a failed load keeps them, and the spinner always ends", async () => {
  const load = (mobile_number: string) => {
    const variables = { mobile_number, status: ['active', 'disabled'] };
    store.dispatch({ type: ActionTypes.FETCH_USER_SUBSCRIPTIONS_WITH_BENEFITS, payload: { variables } });
    // Holds only if the routines are already running, as the spinner then goes on during the
    // dispatch. It also keeps isIdle from passing before the load has begun.
    expect(read(isSpinnerActive)).toBe(true);
    return isIdle();
  };
  const { idToken } = await signInForTests('9805100003');
  await authorizeHttpClient(idToken);
  await load('+919805100003');
  const [held] = read(getSubscriptions);
  expect(held).toMatchObject({
    start_date: expect.any(String),
    group_plan: { plan_id: 'ORVANAPlan' },
    benefits: expect.any(Array),
  });

  // This load fails, so setSubscriptions is never reached and the first member's subscription
  // remains.
  await load('+919800090000');
  expect(read(getSubscriptions)).toEqual([held]);
});

test('an invoice is saved under a name with its time and opened; one that fails leaves no spinner', async () => {
  const save = jest.spyOn(files, 'saveFile');
  const open = jest.spyOn(files, 'openFile').mockResolvedValue(undefined as never);
  // The mocks are used up in order: the first download gets a file, the second an error.
  save.mockImplementationOnce(async (uri, name) => ({ uri, name, type: '', size: 1 }));
  save.mockRejectedValueOnce(new Error('No connection'));
  const download = () =>
    store.dispatch({ type: ActionTypes.DOWNLOAD_INVOICE, payload: { invoiceUrl: 'https://files.test/1' } });
  download();
  await isIdle();
  expect(open).toHaveBeenCalledWith(
    expect.objectContaining({
      name: expect.stringMatching(/^Velora_Subscription_Invoice[A-Z][a-z]{2}_\d+_\d{4}_\d\d_\d\d\.pdf$/),
      type: 'application/pdf',
    }),
  );
  download();
  await isIdle();
  // Still one call, as the rejected save ends the steps before openFile.
  expect(open).toHaveBeenCalledTimes(1);
});

test('a load replaces the list, and a subscription keeps what the answer leaves out', () => {
  // Without a status the plan has only its _id, like an answer that leaves fields out.
  const plan = (id: string, status?: string, isCorporate = true) =>
    ({
      _id: id,
      ...(status && { status }),
      ...(status && { group_plan: { meta: { is_corporate_plan: isCorporate } } }),
    }) as Subscription;
  store.dispatch(setSubscriptions([plan('A', 'DISABLED'), plan('C', 'active', false)]));
  // A keeps DISABLED and its corporate plan from the first list, B is added and C goes.
  store.dispatch(setSubscriptions([plan('A'), plan('B', 'ACTIVE')]));
  expect(read(getSubscriptionsIds)).toEqual(['A', 'B']);
  // A is first in order and corporate, which is enough here; the search for an active plan passes
  // over it and finds B.
  expect(read(selectors.getCurrentCorporatePlan)?._id).toBe('A');
  expect(read(selectors.isCorporatePlanActive)?._id).toBe('B');
  expect(read(selectors.isExpiredCorporatePlan('A'))).toBe(true);
  expect(read(selectors.getSubscriptionDetailsById('C'))).toBeUndefined();
});
