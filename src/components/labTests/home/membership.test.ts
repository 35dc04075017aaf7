/*
 * Runs `keepMemberships` three times against the real store and reads the outcome back from it.
 * The steps build on each other: the second shows that values written by the first are cleared.
 */
import { store } from '@/store/store';
import { keepMemberships } from './membership';

const running = { _id: 'm1', status: 'active', plan_id: 'p', end_date: '2030-01-01', renewNow: true };
/**
 * Reduces the validity to whether there is one, so its fields are not compared here.
 */
const known = () => {
  const { orvanaSubscriptionId, isOrvanaSubscription, orvanaPlanValidity } =
    store.getState().orvanaMembership;
  return [orvanaSubscriptionId, isOrvanaSubscription, orvanaPlanValidity !== null];
};

test('a membership counts until the back end names it no more; a plan in the cart stays', () => {
  // Placed ahead of the running one in the list, so taking simply the first entry would fail the
  // test.
  const lapsed = { ...running, _id: 'm0', status: 'disabled' };
  expect(keepMemberships({ VELORA: [lapsed, running], VARA: [{ _id: 'v', name: 'Vara' }] }, false)).toBe(
    running,
  );
  expect(known()).toEqual(['m1', true, true]);
  expect(store.getState().pharmacyHomepage).toMatchObject({ varaSubscriptionId: 'v', varaPlanName: 'Vara' });

  expect(keepMemberships({ VELORA: [lapsed] }, false)).toBeUndefined();
  expect(known()).toEqual(['', false, false]);
  expect(store.getState().pharmacyHomepage).toMatchObject({ varaSubscriptionId: '', varaPlanName: '' });

  keepMemberships({}, true);
  expect(known()).toEqual(['', true, false]);
});
