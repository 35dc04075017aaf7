/*
 * Checks that on iOS the medium face carries weight 500, while bold sets none.
 */
import { getTextStyle } from './theme';

test('iOS picks the medium face by its weight', () => {
  expect(getTextStyle('M', 14)).toMatchObject({ fontFamily: 'IBMPlexSans-Medium', fontWeight: '500' });
  expect(getTextStyle('B', 14)).not.toHaveProperty('fontWeight');
});
