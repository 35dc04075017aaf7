/*
 * Runs the membership and help-screen events through their real senders and checks what gets
 * reported. Six actions go to postOrvanaWEGEvent and one help event follows, so seven names are
 * expected in call order.
 */
import dayjs from 'dayjs';
import { reported } from '../../../jest/reported';
import { postOrvanaWEGEvent } from './membershipEvents';
import { needHelpCleverTapEvent } from './needHelpEvent';

/**
 * Thirty years and seven months back, so that the two age rules part: roundedAge gives 31, getAge
 * gives 30.
 */
const born = dayjs().subtract(30, 'year').subtract(7, 'month').format('YYYY-MM-DD');
const patient = { firstName: 'Asha', lastName: 'Rao', dateOfBirth: born };

test('what a user does with the membership, and on the screens that help', async () => {
  // Less than six full months, but January to July is six calendar months, hence "Half Yearly"
  // below.
  const validity = { startDate: '2024-01-15', endDate: '2024-07-01' };
  const benefit = { cta_action: 'MEMBERSHIP_DETAIL_ORVANA' };
  const actions = ['renew', 'renewed', 'viewed', 'MEMBERSHIP_DETAIL_ORVANA', benefit, 'PHR'];
  const events = await reported(
    '9111120027',
    () => {
      for (const action of actions)
        postOrvanaWEGEvent(patient, 'Expired', action, validity, true, '', 'Direct');
      // Null validity ends up as "Annual", and the Source in the extra attributes replaces "Need
      // Help".
      needHelpCleverTapEvent('Need Help Home Viewed', [], patient, null, false, 'Need Help', {
        Source: 'C1',
      });
    },
    actions.length + 1,
  );
  expect(events.map(({ name }) => name)).toEqual([
    'Orvana Section Renew Now Clicked',
    'Orvana Membership Renewed',
    'Orvana Membership Details Viewed',
    'Orvana Section View Benefits Clicked',
    'Orvana Section View Benefits Clicked',
    'Orvana Benefit Clicked',
    'Need Help Home Viewed',
  ]);
  const [renew, renewed, viewed] = events.map(({ data }) => data);
  expect(renew).toMatchObject({ Source: 'Homepage', 'Patient Age': 31, 'Orvana Plan': 'Half Yearly' });
  expect([renewed?.Type, viewed?.['Platform Device']]).toEqual(['Direct', 'android']);
  expect(events.at(-1)?.data).toMatchObject({
    'Patient age': 30,
    'Orvana Member': 'No',
    'Orvana Plan': 'Annual',
    Source: 'C1',
    'Device Id': expect.stringMatching(/./),
  });
});
