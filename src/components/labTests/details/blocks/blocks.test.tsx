/*
 * Renders the inclusions and the price block and compares the text that a user would see. The
 * helpers are not mocked, so the tests also cover how prices and counts are worked out.
 * `Inclusions` plays the part of the page, which owns the open positions, while the price cases
 * form a table that runs through `getPricesForItem` first. The mock `viewed` is shared by the
 * tests, and they check its last call only.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { useState } from 'react';
import type { LabTestDetails } from '@/api/contentTypes';
import { getPricesForItem } from '@/helpers/labTests/prices';
import type { PricingEntry } from '@/helpers/labTests/types';
import type { TestInfo } from '../types';
import { TestDetailsInclusions } from './TestDetailsInclusions';
import { TestDetailsPriceBlock } from './TestDetailsPriceBlock';

/**
 * Covers three kinds of test: one with a conditional observation, one with a plain observation,
 * and one whose `TestObservation` is an empty string. The ids in the categories mix strings and
 * numbers on purpose of the lookup, which has to match both.
 */
const content: LabTestDetails = {
  conditional_parameter_text: 'Measured where needed',
  diagnosticInclusionName: [
    {
      inclusionId: 1,
      inclusionName: 'Iron',
      TestObservation: [{ observationName: 'Ferritin', mandatoryValue: '0' }],
    },
    { inclusionId: 2, inclusionName: 'Sugar', TestObservation: [{ observationName: 'Glucose' }] },
    { inclusionId: 3, inclusionName: 'Smear', TestObservation: '' },
  ],
  subCategoryInclusions: { "men's health": { inclusions: ['1', 3] }, diabetes: { inclusions: [2] } },
};
const viewed = jest.fn();

function Inclusions(props: { isGrouped?: boolean }) {
  // At most one test is open: pressing another replaces the array, pressing the open one empties
  // it.
  const [open, setOpen] = useState<number[]>([]);
  return (
    <TestDetailsInclusions
      content={{ ...content, showInclusionGrouping: props.isGrouped ? 1 : 0 }}
      parameterExpandedArray={open}
      onPressInclusion={(at) => setOpen(open.includes(at) ? [] : [at])}
      onPressViewAll={viewed}
    />
  );
}

test('a test unfolds to what it measures, and says what is measured on a condition', async () => {
  await render(<Inclusions />);
  // `getByText` throws unless exactly one element matches, so the bare call is already the check.
  screen.getByText('Tests Included (3)');
  expect(screen.queryByText('VIEW ALL')).toBeNull();
  // Two buttons for three tests, as "Smear" has nothing to unfold.
  expect(screen.getAllByRole('button')).toHaveLength(2);

  await fireEvent.press(screen.getByText('Sugar'));
  screen.getByText('Glucose');
  // "Sugar" is open but has no conditional value, so the note must stay away.
  expect(screen.queryByText('Measured where needed')).toBeNull();
  await fireEvent.press(screen.getByText('Iron'));
  // This press moves the open positions from [1] to [0], and star and note appear together.
  screen.getByText('Ferritin*');
  screen.getByText('Measured where needed');
  await fireEvent.press(screen.getByText('Iron'));
  expect(screen.queryByText(/Ferritin|Measured/)).toBeNull();
});

test('a category opens on its own, and all of them together', async () => {
  await render(<Inclusions isGrouped />);
  // The category holds "Iron" and "Smear", which makes 2.
  await fireEvent.press(screen.getByText("Men's Health (2)"));
  expect(viewed).toHaveBeenLastCalledWith("men's health", 2);
  screen.getByText('Ferritin*');
  screen.getByText('*Measured where needed');
  // "Glucose" belongs to the other category.
  expect(screen.queryByText('Glucose')).toBeNull();
  await fireEvent.press(screen.getByRole('button', { name: 'Close' }));
  // The grouped card lists no observations itself, so the text can go only if the overlay has
  // closed.
  expect(screen.queryByText('Ferritin*')).toBeNull();

  await fireEvent.press(screen.getByText('VIEW ALL'));
  expect(viewed).toHaveBeenLastCalledWith('All');
  // Once in the card and once as the title of the overlay.
  expect(screen.getAllByText('Tests Included (3)')).toHaveLength(2);
  screen.getByText('Glucose');
});

/**
 * `more` is spread last, so a case can add fields or override the defaults.
 */
const plan = (groupPlan: string, price: number, more?: Partial<PricingEntry>) => ({
  groupPlan,
  mrp: 500,
  price,
  status: 'active',
  ...more,
});
const cashback = { additionalOrvanaCashback: { cashbackAmount: 50 } };
const percent = { showDiscountPercent: true };
/** What stands there, line by line. */
const shown = () => screen.queryAllByText(/./).map(({ props }) => [props.children].flat(9).join(''));

// Each row gives a name, whether the user is a member, whether the full form shows, the price
// entries and the expected lines in screen order. The member pays 399.1 of 500, hence "save
// ₹100.90".
test.each([
  ['everybody', false, true, [plan('ALL', 400)], ['500', '₹ 400', 'save ₹100']],
  ['everybody, in percent', false, true, [plan('ALL', 400, percent)], ['500', '20% off', '₹ 400']],
  ['everybody, in short', false, false, [plan('ALL', 400, percent)], ['500', '₹ 400']],
  ['nobody cheaper', false, true, [plan('ALL', 500)], ['₹ 500']],
  [
    'members',
    true,
    true,
    [plan('ALL', 450), plan('ORVANA', 399.1, cashback)],
    ['500', '₹ 399.10', 'save ₹100.90', 'Effective price: ₹349.1'],
  ],
  [
    'others than members',
    false,
    true,
    [plan('ALL', 450), plan('ORVANA', 399, cashback)],
    ['500', '₹ 450', 'save ₹50'],
  ],
])('the price for %s', async (_, isMember, isTop, entries, lines) => {
  const testInfo = { ...getPricesForItem(entries), ItemID: '1', ItemName: 'Iron' } as TestInfo;
  await render(<TestDetailsPriceBlock testInfo={testInfo} isOrvanaSubscribed={isMember} isTop={isTop} />);
  // Keeps only lines that start with ₹, a digit, "save" or "Effective"; other texts, such as
  // labels, are not compared.
  const own = shown().filter((text) => /^(₹|save|\d|Effective)/.test(text));
  expect(own).toEqual(lines);
});
