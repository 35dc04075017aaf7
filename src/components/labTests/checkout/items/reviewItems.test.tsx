/*
 * Checks the figures and texts of the review cards: the model functions directly, and the
 * components by drawing and pressing them. Each case in the table lays its own facts over a base
 * without member prices, and only the fields it names are compared.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { previousOrderOf, reviewItemOf, type ReviewFacts, type ReviewItem } from './model';
import { PackageTests } from './PackageTests';
import { ReviewGroupItemCards } from './ReviewGroupItemCards';

/**
 * Three patients at 499.1 make the total of 1497.3 that the first case expects.
 */
const CBC: ReviewItem = { id: '101', name: 'CBC', specialPrice: 499.1, patientCartItems: ['a', 'b', 'c'] };
/**
 * The two prices differ so that a case shows which one was charged, and the three inclusions give
 * the test count when there is no report entry.
 */
const CHECK: ReviewItem = {
  id: '201',
  name: 'Full Body Check',
  groupPlan: 'ORVANA',
  specialPrice: 900,
  orvanaSpecialPrice: 700,
  inclusions: [101, 7, 8],
  patientCartItems: ['a'],
};
const facts: ReviewFacts = { isDiagnosticOrvanaSubscription: false };
/**
 * The numeric testId must match the text id '101', as ids are compared as numbers. The discount is
 * brought to one decimal before it is multiplied: 12.345 becomes 12.3, and twice that is 24.60,
 * where multiplying first would start from 24.69.
 */
const coupon = (applicable: boolean) => ({
  diagnostics: [{ testId: 101, applicable, discountAmt: 12.345, quantity: 2 }],
});

// The second item has no entry in the coupon, which counts as not applied. In the last case the
// report's count of 0 wins over the three inclusions, so no "Includes" text is made, and the
// numeric id 201 marks the package as one that was there before.
test.each<[ReviewItem, Partial<ReviewFacts>, object]>([
  [CBC, {}, { unitPrice: '₹499.1', total: '₹1497.3', patientCount: 3, coupon: undefined }],
  [CBC, { coupon: coupon(true) }, { coupon: { saved: '₹24.60' } }],
  [CBC, { coupon: coupon(false) }, { coupon: { saved: undefined } }],
  [CHECK, { coupon: coupon(true) }, { unitPrice: '₹900', coupon: { saved: undefined } }],
  [CHECK, { isDiagnosticOrvanaSubscription: true }, { unitPrice: '₹700', isNewPackage: false }],
  [CHECK, { isPackageRecommendation: true }, { includes: 'Includes 3 Tests', isNewPackage: true }],
  [
    CHECK,
    {
      isPackageRecommendation: true,
      originalPatientData: [{ id: 201 }],
      reportGenItem: [{ itemId: '201', itemParameterCount: 0, itemPrepration: 'Fast' }],
    },
    { includes: undefined, isNewPackage: false, preparation: 'Fast' },
  ],
])('%o with %o', (item, more, expected) =>
  expect(reviewItemOf(item, { ...facts, ...more })).toMatchObject(expected),
);

// CBC was in the cart before, so it is listed as known, while Lipids and Iron fall under the other
// tests.
test('a new package can be undone, and names the tests that came with it', async () => {
  const onPressUndo = jest.fn();
  const test = (itemId: number, name: string) => ({ itemId, name });
  await render(
    <ReviewGroupItemCards
      {...facts}
      isPackageRecommendation
      originalPatientData={[CBC]}
      groupedCartItem={[CHECK]}
      packageRecommendationData={[
        { itemId: 201, diagnosticInclusions: [test(101, 'CBC'), test(7, 'Lipids'), test(8, 'Iron')] },
      ]}
      onPressUndo={onPressUndo}
    />,
  );
  expect(screen.getByText('₹900')).toBeOnTheScreen();
  expect(screen.getByText('Other Tests: ')).toBeOnTheScreen();
  expect(screen.getByText('Iron')).toBeOnTheScreen();
  await fireEvent.press(screen.getByText('UNDO'));
  expect(onPressUndo).toHaveBeenCalledWith(CHECK);
});

test('shows three of many other tests until asked for all', async () => {
  const others = ['one', 'two', 'three', 'four', 'five', 'six', 'seven'];
  await render(<PackageTests known={[]} others={others} />);
  expect(screen.queryByText('four')).toBeNull();
  await fireEvent.press(screen.getByText(' + 4 more'));
  expect(screen.getByText('seven')).toBeOnTheScreen();
  await fireEvent.press(screen.getByText('  Show Less'));
  expect(screen.queryByText('four')).toBeNull();
});

// The first line takes 450.5 from its matching plan. The second has no plans and keeps its own
// price of 0, and its empty name gives way to that of the diagnostics. The subtotal sums the line
// prices, while the total is the order's own figure.
test('an order is billed as it was paid for before tests are added', () => {
  const plans = [
    { groupPlan: 'ALL', price: 500 },
    { groupPlan: 'ORVANA', price: 450.5 },
  ];
  const order = {
    patientId: 'a',
    diagnosticOrderLineItems: [
      { itemName: 'CBC', price: 450.5, groupPlan: 'ORVANA', pricingObj: plans },
      { itemName: '', diagnostics: { itemName: 'Iron' }, price: 0, groupPlan: 'ALL' },
    ],
    totalPrice: 550.5,
  };
  expect(previousOrderOf({ ...order, collectionCharges: 100 })).toEqual({
    items: [
      { name: 'CBC', price: '₹450.50' },
      { name: 'Iron', price: '₹0' },
    ],
    subtotal: '₹450.50',
    collectionCharges: '₹100',
    total: '₹550.50',
  });
  expect(previousOrderOf({ ...order, collectionCharges: 0 }).collectionCharges).toBeUndefined();
});
