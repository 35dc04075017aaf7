/*
 * Checks how long a visit keeps its id and which head goes with an event. The visit and the head
 * are state of the module, so the tests share them.
 */
import { getTagalysConfig, setTagalysConfig } from './productSearchEvents';

const visitOf = async () => {
  const { identification } = (await getTagalysConfig('p1')) as {
    identification: { user: { visit_id: string } };
  };
  return identification.user.visit_id;
};

test('a visit ends after half an hour', async () => {
  const now = jest.spyOn(Date, 'now').mockReturnValue(1_000_000_000);
  const minutesLater = (minutes: number) => now.mockReturnValue(1_000_000_000 + minutes * 60_000);
  const first = await visitOf();
  expect(first).toMatch(/^[0-9a-f]{32}$/);
  // Whole minutes count: 30.9 is cut to 30, which is not above the limit, while 31 is.
  minutesLater(30.9);
  expect(await visitOf()).toBe(first);
  minutesLater(31);
  const second = await visitOf();
  expect(second).not.toBe(first);
  // The second visit began at minute 31, so it is 19 minutes old here.
  minutesLater(50);
  expect(await visitOf()).toBe(second);
  now.mockRestore();
});

test('says nothing of a user who is not known, and gives way to a head that was set', async () => {
  // Passing through JSON drops a `user_id` that is undefined, just as sending does.
  const sent = JSON.parse(JSON.stringify(await getTagalysConfig())) as object;
  expect(sent).toMatchObject({ identification: { store_id: '1' }, device_info: { os: { name: 'android' } } });
  expect(sent).not.toHaveProperty('identification.user.user_id');
  setTagalysConfig({ identification: 'set' });
  expect(await getTagalysConfig('p1')).toEqual({ identification: 'set' });
  // Ends the preset head, which would otherwise answer for any user.
  setTagalysConfig(null);
  expect(await getTagalysConfig('p1')).toHaveProperty('identification.user.user_id', 'p1');
});
