/*
 * Checks the plain functions behind the return pages without rendering a component: merging saved
 * choices with today's order, finding what is still missing, wording and summing the refund, and
 * judging accounts and photos. The tests copy the shared `line` and `withPhotos` and never change
 * them, so they can run in any order.
 */
import { cutAtLink } from '@/components/shared/orders/medicines/ReturnPolicyOverlay';
import type {
  ReturnableLine,
  ReturnLineItem,
  ReviewReturnOrderParams,
} from '@/components/shared/orders/medicines/returns';
import { groupReturnedItems, hasAllImages, type ReturnedItem } from './details/model';
import { isBankAccount, isUpiId } from './refund/accounts';
import { itemsOf, problemOf } from './request/model';
import { modeOfRefund, requestOf } from './review/model';

const line = {
  medicineSku: 'a',
  quantity: 3,
  returnValue: 15.84,
  itemReturnable: true,
} as ReturnableLine;
const withPhotos = { id: '1', reason: 'Damaged', reasonCode: 'D', imageRequired: true };

test('what was chosen earlier fits the order as it is today', () => {
  // Today's line wins over the saved one: the price of 99 gives way to 15.84 and the five chosen
  // pieces shrink to the 3 there are. The `null` among the photos is dropped.
  const saved = {
    ...line,
    returnValue: 99,
    quantity: 5,
    selected: true,
    selectedQuantity: 5,
    selectedReason: withPhotos,
    images: ['x', null],
  } as unknown as ReturnLineItem;
  // Part of the order but not returnable, so it must be absent from the result.
  const fixed = { ...line, medicineSku: 'b', itemReturnable: false };
  expect(itemsOf([line, fixed], [saved])).toEqual([
    {
      ...line,
      selected: true,
      selectedQuantity: 3,
      selectedReason: withPhotos,
      images: ['x'],
      comment: null,
    },
  ]);
});

test.each([
  ['no reason', { selectedReason: null }, 'Reason must be selected for each item.'],
  ['one photo', { images: ['x'] }, 'Atleast two images are required for each item.'],
  ['two photos', { images: ['x', 'y'] }, undefined],
  ['no photo for a reason without', { selectedReason: { ...withPhotos, imageRequired: false } }, undefined],
  ['no tick', { selected: false, selectedReason: null }, undefined],
])('an item with %s', (_, change, expected) => {
  const [item] = itemsOf([line], [{ medicineSku: 'a', selected: true, selectedReason: withPhotos }]);
  expect(problemOf([{ ...item!, ...change }])).toBe(expected);
});

const review = (given: Partial<ReviewReturnOrderParams>) => given as ReviewReturnOrderParams;
test.each([
  ['PREPAID', null, 'Prepaid Source'],
  ['COD', 'UPI', 'UPI'],
  ['CASHLESS_COD', 'HEALTH_CREDITS', 'Health Credits / Prepaid Source'],
] as const)('money of %s to %s goes to %s', (refundType, codType, expected) =>
  expect(modeOfRefund(review({ refundType, codType }))).toBe(expected),
);

test('the value of several pieces is as exact as that of one', () => {
  const params = review({ selectedOrders: itemsOf([line]) });
  // `toMatchObject` compares numbers exactly, so 3 × 15.84 has to be 47.52 without a
  // floating-point tail.
  expect(requestOf(params).returnLineItems).toMatchObject([{ quantity: 3, refundValue: 47.52 }]);
});

// The cut is at the first mention and the parts are trimmed. With nothing after the phrase,
// `before` keeps the whole text.
test.each([
  ['See our Return Policy  for more.', 'See our', 'for more.'],
  ['A Return Policy and a Return Policy too', 'A', 'and a Return Policy too'],
  ['See our Return Policy', 'See our Return Policy', ''],
])('the link in "%s"', (text, before, after) => expect(cutAtLink(text)).toEqual({ before, after }));

test('accounts in another form are refused', () => {
  // `confirmed` and `bank` are empty and still pass, as only the number and the IFSC are judged.
  // The refused IFSC has the letter O where the fifth character must be a zero.
  const details = { account: '123456789', confirmed: '', bank: '', ifsc: 'ABCD0E23456' };
  expect(isBankAccount(details)).toBe(true);
  expect(isBankAccount({ ...details, account: '12345678' })).toBe(false);
  expect(isBankAccount({ ...details, ifsc: 'ABCDOE23456' })).toBe(false);
  // Refused in turn: three characters before the @ instead of four, a capital letter, a digit
  // after the @.
  expect(['asha.1@bank', 'ash@bank', 'Asha@bank', 'asha@b4nk'].map(isUpiId)).toEqual([
    true,
    false,
    false,
    false,
  ]);
});

test('returned items stand in their groups, and each that needs a photo must have one', () => {
  const sequences = [null, 2, 1, 2].map((itemHeaderSequence, id) => ({
    id: String(id),
    itemHeaderSequence,
    itemNeedImage: itemHeaderSequence === 2,
  }));
  // Groups go by ascending sequence with `null` last, and items keep their order within a group.
  const groups = groupReturnedItems(sequences as ReturnedItem[]);
  expect(groups.map((items) => items.map(({ id }) => id))).toEqual([['2'], ['1', '3'], ['0']]);
  const withFirst = groups.map((items) =>
    items.map((item) => (item.id === '1' ? { ...item, images: ['x'] } : item)),
  );
  // Items 1 and 3 both need a photo and only 1 has one; the next check leaves out 3.
  expect(hasAllImages(withFirst)).toBe(false);
  expect(hasAllImages([withFirst[1]!.slice(0, 1)])).toBe(true);
});
