/*
 * Checks the refund code at two levels. The grouping of refunds by reason and the wording of a
 * status are tested as plain functions, without rendering. The sheets are then rendered and tapped
 * the way a user would, from the list of refunds to the details of one and back.
 */
import { render, screen, userEvent } from '@testing-library/react-native';
import { exactRupees } from '@/helpers/money';
import * as clipboard from '@/platform/clipboard';
import { groupsOf, statusOf } from './refund';
import { RefundInformationSheet } from './RefundInformationSheet';
import { RefundSheets } from './RefundSheets';

/**
 * Fields in `more` are spread last, so a test can add to the basic refund or replace part of it.
 */
const refund = (refundReason: string | null, refundAmount: number | null, more = {}) => ({
  refundReason,
  refundAmount,
  mode: 'BANK_ACCOUNT',
  ...more,
});

test('adds up the refunds of each reason', () => {
  // In floating point 0.1 + 0.2 gives 0.30000000000000004, so the Return pair shows that the total
  // still reads ₹0.30.
  const refunds = [refund('NA', 100), refund('Return', 0.1), refund('NA', 50.5), refund('Return', 0.2)];
  const shown = (title?: string) =>
    groupsOf(refunds, title).map((group) => `${group.title} ${exactRupees(group.total)}`);
  expect(shown()).toEqual(['Other Refunds ₹150.50', 'Return ₹0.30']);
  // A title passed in renames each group but does not merge them: the two totals stay apart.
  expect(shown('Refund: Returns')).toEqual(['Refund: Returns ₹150.50', 'Refund: Returns ₹0.30']);
  // A refund without a reason lands under the same title as 'NA', and a null amount does not stop
  // the grouping.
  expect(groupsOf([refund(null, null)])[0]?.title).toBe('Other Refunds');
});

test.each([
  [null, 'Pending'],
  ['REFUND_REQUEST_RAISED', 'Pending'],
  ['REFUND_FAILED', 'Failed'],
  ['SENT_TO_BANK', 'SENT TO BANK'],
])('puts the status %s into words', (refundStatus, word) => {
  expect(statusOf({ refundStatus }).word).toBe(word);
});

test('explains the refund that was tapped, and copies its number', async () => {
  const copy = jest.spyOn(clipboard, 'copyText').mockResolvedValue(true);
  const paid = {
    refundStatus: 'REFUND_SUCCESSFUL',
    rrn: '4711',
    createdDate: '2023-03-05T10:00:00',
    completedDate: '2023-03-22T10:00:00',
  };
  await render(<RefundSheets isVisible onClose={() => {}} refunds={[refund('Return', 5, paid)]} />);
  await userEvent.press(screen.getByText(/^Tap here/));
  screen.getByText('Refund Initiated, 5th March 2023');
  screen.getByText('Refund Completed, 22nd March 2023');
  // No notes were handed to the sheets, so their heading must be absent too.
  expect(screen.queryByText(/^Note/)).toBeNull();
  await userEvent.press(screen.getByText('Copy to use'));
  expect(copy).toHaveBeenCalledWith('4711');
  await userEvent.press(screen.getByText('OKAY'));
  expect(screen.queryByText('Refund Information')).toBeNull();
});

test('says that a refund failed, and what holds for refunds', async () => {
  const refundDetails = { refundStatus: 'REFUND_FAILED', createdDate: '2023-03-05T10:00:00' };
  await render(
    <RefundInformationSheet refundDetails={refundDetails} refundNotes={['Wait', 'Ask']} onClose={() => {}} />,
  );
  // The pattern is anchored at both ends: without a completedDate the line has to stop at the
  // comma.
  screen.getByText(/^Refund Failed,$/);
  screen.getByText('2. Ask');
  expect(screen.queryByText('Copy to use')).toBeNull();
});
