/*
 * Feeds messageOfTask both forms of a data message: plain fields, of which the number is dropped,
 * and JSON text in dataString.
 */
import { messageOfTask } from './background';

test('a call that comes while the application is closed tells its appointment', () => {
  const data = { type: 'call_start', appointmentId: 'a-1' };
  const expected = { data };
  expect(messageOfTask({ notification: null, data: { ...data, count: 2 } })).toEqual(expected);
  expect(messageOfTask({ notification: null, data: { dataString: JSON.stringify(data) } })).toEqual(expected);
});
