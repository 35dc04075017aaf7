/*
 * Dispatches setters of the membership slice on the application's store and checks what its
 * selectors make of the state. One table drives both pharmacyOrvanaAttributesSelector and
 * isOrvanaSubscribed, because the two read different plans: the first looks at the plan sold with
 * medicines, the second at the one for a consultation. The store is shared, so the slice is reset
 * before the actions of a row run.
 */
import { store } from '../store';
import {
  isOrvanaSubscribed,
  pharmacyOrvanaAttributesSelector,
  resetOrvanaMembershipSlice,
  selectDefaultPlan,
  setAutoOrvanaPlanAdded,
  setConsultationPlan,
  setDefaultOrvanaPlan,
  setOrvanaPaymentReference,
  setOrvanaPlanSelected,
  setOrvanaSubscriptionId,
} from './slice';

const plan = { subPlanId: 'orvana-3', currentSellingPrice: 199 };
const member = setOrvanaSubscriptionId('S1');

test.each([
  ['nobody yet', [], 'No', null, false],
  ['a plan that goes with medicines', [setOrvanaPlanSelected(plan)], 'Yes', 199, false],
  ['a plan that the user picked for a consultation', [setConsultationPlan(plan)], 'No', null, true],
  [
    'a plan that was added for them',
    [setConsultationPlan(plan), setAutoOrvanaPlanAdded(true)],
    'No',
    null,
    false,
  ],
  ['a plan beside the usual one', [setConsultationPlan(plan), setDefaultOrvanaPlan(plan)], 'No', null, false],
  ['a member', [member, setOrvanaPaymentReference({ amount_paid: 499, HC_used: 5 })], 'Existing', 499, true],
  [
    'a member by health credits',
    [member, setOrvanaPaymentReference({ purchase_via_HC: true, HC_used: 199 })],
    'Existing',
    199,
    true,
  ],
])('tells the membership: %s', (_name, actions, added, value, isSubscribed) => {
  store.dispatch(resetOrvanaMembershipSlice());
  for (const action of actions) store.dispatch(action);
  expect(pharmacyOrvanaAttributesSelector(store.getState())).toEqual({
    'Orvana Membership Added': added,
    'Orvana Membership Value': value,
  });
  expect(isOrvanaSubscribed(store.getState())).toBe(isSubscribed);
});

// The text 'true' is truthy, yet selectDefaultPlan compares with === true and passes it over, so
// of the three plans the one at index 1 is found.
test('the default plan is the first that is marked so, and not by a text', () => {
  const plans = [{ defaultPack: 'true' as unknown as boolean }, { defaultPack: true }, { defaultPack: true }];
  expect(selectDefaultPlan(plans)).toBe(plans[1]);
  expect(selectDefaultPlan(undefined)).toBeUndefined();
});
