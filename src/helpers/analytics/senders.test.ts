/*
 * Checks what each sender does to the attributes on their way to its service, and that a failure
 * ends in the log instead of at the caller.
 */
import { reported } from '../../../jest/reported';
import { postAppsFlyerEvent, postCleverTapEvent, postFirebaseEvent } from './senders';

/**
 * A function, because sending changes an unfrozen map: each use needs a fresh one.
 */
const given = () => ({ a: 0, b: false, c: null, d: undefined, e: '', f: 'x', g: NaN, h: [], i: true });
/**
 * An empty text stays as it is, and an empty list is truthy, so neither changes.
 */
const prepared = {
  a: '0',
  b: 'false',
  c: 'null',
  d: 'undefined',
  e: '',
  f: 'x',
  g: 'NaN',
  h: [],
  i: true,
};

test('two services receive false-like values as texts, also from a frozen map; the third as they are', async () => {
  const attributes = given();
  const events = await reported(
    '9111120001',
    () => {
      postCleverTapEvent('Search Bar Clicked ', attributes);
      postAppsFlyerEvent('purchase', Object.freeze(given()));
      postFirebaseEvent('purchase', { a: 0, b: false, c: null });
      postCleverTapEvent('Home page viewed', {});
    },
    4,
  );
  // The caller's own map has been changed in place; the frozen one could only be sent as a copy.
  expect(attributes).toEqual(prepared);
  expect(events).toMatchObject([
    { service: 'cleverTap', name: 'Search Bar Clicked ', data: prepared },
    { service: 'attribution', name: 'purchase', data: prepared },
    { service: 'firebaseAnalytics', name: 'purchase', data: { a: 0, b: false, c: null } },
    { service: 'cleverTap', name: 'Home page viewed', data: {} },
  ]);
});

test('an event that cannot be sent is recorded once and does not reach the caller', async () => {
  // The getter throws while `prepare` reads the entries, which happens inside `attempt`.
  const broken = {
    get price() {
      throw new Error('no price');
    },
  };
  const events = await reported('9111120002', () => postCleverTapEvent('Home page viewed', broken), 2);
  expect(events).toMatchObject([
    { name: 'log', data: { line: 'helperFunctions_postCleverTapEvent' } },
    { name: 'error', data: { message: 'no price' } },
  ]);
});
