/*
 * Checks which nudge a city gets and which membership texts go with a given saving and cashback.
 * The first test writes its own tables into the shared AppConfig. The hook after each test puts
 * back the table read at load, so one test's cities never reach the next.
 */
import { AppConfig, updateAppConfig } from '@/config/AppConfig';
import { getCityNudgeMessage, textToShowForNonOrvana } from './model';

const asShipped = AppConfig.Configuration.DIAGNOSTICS_HOMEPAGE_ORVANA_NUDGE_MESSAGE;
afterEach(() => updateAppConfig('DIAGNOSTICS_HOMEPAGE_ORVANA_NUDGE_MESSAGE', asShipped));

test('a city has its own nudge, or that of all others', () => {
  const ofOthers = { visible: true, orvana: 'Members', nonorvana: 'Upgrade' };
  const ofHyderabad = { ...ofOthers, visible: false };
  updateAppConfig('DIAGNOSTICS_HOMEPAGE_ORVANA_NUDGE_MESSAGE', { 0: ofOthers, 9: ofHyderabad });
  const shown = { getCityConfigDetails: ofOthers, isCityMsgVisible: true };
  const hidden = { getCityConfigDetails: ofHyderabad, isCityMsgVisible: false };
  // The location's city 9 wins over the 4 beside it, while an empty location decides nothing and
  // leaves the choice to the second argument.
  expect(getCityNudgeMessage({ cityId: 9 }, 4)).toEqual(hidden);
  expect(getCityNudgeMessage({}, 9)).toEqual(hidden);
  expect(getCityNudgeMessage(undefined, 4)).toEqual(shown);
  // With no entry under 0 to fall back on, city 4 finds nothing, which counts as not visible.
  updateAppConfig('DIAGNOSTICS_HOMEPAGE_ORVANA_NUDGE_MESSAGE', { 9: ofHyderabad });
  expect(getCityNudgeMessage(null, 4)).toEqual({ getCityConfigDetails: undefined, isCityMsgVisible: false });
});

// The same 49.6 is rounded to ₹50 on the second line but stays ₹49.6 on the first.
test.each([
  [10, 0, ['', '', '', '']],
  [10, 49.6, ['', '', 'Get additional cashback of', '₹50']],
  [0, 49.6, ['Get additional cashback of', '₹49.6', '', '']],
  [0, 0, ['Get extra cashback and discounts on lab tests and medicine orders', ' ', '', '']],
  [-1, 5, ['', '', '', '']],
])('tells of a saving of %s and a cashback of %s', (saving, cashback, [left, middle, secondLeft, second]) =>
  expect(textToShowForNonOrvana(saving, cashback)).toEqual({
    firstLineLeftText: left,
    firstLineMiddleText: middle,
    firstLineRightText: '',
    secondLineLeftText: secondLeft,
    secondLineRightText: second,
  }),
);
