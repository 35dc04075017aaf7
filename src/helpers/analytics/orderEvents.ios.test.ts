/*
 * Checks the rating prompt under iOS: the App Store event name, and that a null patient and empty
 * attributes are accepted.
 */
import { reported } from '../../../jest/reported';
import { InAppReviewEventPharma } from './orderEvents';

test('on iOS the rating is one of the App Store', async () => {
  const [event] = await reported('9111120015', () => InAppReviewEventPharma(null, {}, {}));
  expect(event).toMatchObject({
    name: 'Appstore review popup showed',
    data: { 'CT Source': 'ios', 'Page Name': 'Pharmacy Order Completed' },
  });
});
