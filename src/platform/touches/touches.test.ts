import { passTime } from '../../../jest/passTime';
import { DOUBLE_TAP, holdSecondTap, holdTouches, isLateTap } from '.';

test('what comes up takes no second tap of the double tap that opened it, and every tap after', () => {
  expect(isLateTap()).toBe(false);
  holdSecondTap();
  expect(isLateTap()).toBe(true);
  passTime(DOUBLE_TAP);
  expect(isLateTap()).toBe(false);

  // A page that comes up long after the tap, as on a slow network, is for the next one.
  passTime(DOUBLE_TAP);
  holdSecondTap();
  expect(isLateTap()).toBe(false);
});

test('what closes takes the taps still meant for it', () => {
  passTime(DOUBLE_TAP);
  holdTouches();
  expect(isLateTap()).toBe(true);
  passTime(DOUBLE_TAP);
  expect(isLateTap()).toBe(false);
});
