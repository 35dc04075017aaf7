/*
 * Covers the holder in second place, a family without one, and an empty family.
 */
import { ownProfile } from './ownProfile';

test('finds the holder of the account wherever they stand in the family', () => {
  const [son, self] = [{ relation: 'SON' }, { relation: 'ME' }];
  expect([ownProfile([son, self]), ownProfile([son]), ownProfile([])]).toEqual([self, son, undefined]);
});
