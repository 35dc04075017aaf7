/*
 * Checks the payload, the choice of patients and the price figures on one family and a few carts
 * that the tests share. Selection and prices come from the real helpers, so the expected numbers
 * depend on those too.
 */
import dayjs from 'dayjs';
import * as recommendations from './recommendations';

/**
 * Counted back from today, so the ages stay 30 and 9 whenever the tests run; with a fixed date B
 * would grow past the limit.
 */
const born = (years: number) => dayjs().subtract(years, 'year').format('YYYY-MM-DD');
const family = [
  { id: 'A', gender: 'FEMALE', dateOfBirth: born(30) },
  { id: 'B', gender: 'MALE', dateOfBirth: born(9) },
];
const test7 = { id: '7', price: 300, specialPrice: 250, isSelected: true, inclusions: [7] };
const test8 = { ...test7, id: '8' };
/**
 * A has one test that is not selected and must be left out. C is not in the family, so no gender
 * is known, and its two inclusions make item 5 a package.
 */
const carts = [
  { patientId: 'A', cartItems: [test7, { ...test8, isSelected: false }] },
  { patientId: 'C', cartItems: [{ ...test7, id: 5, inclusions: [5, 6] }] },
];

test('asks for each patient, with the tests of the order that is being changed', () => {
  const order = { diagnosticOrderLineItems: [{ diagnostics: { itemId: 3, itemType: 'Package' } }, null] };
  const ask = recommendations.createIndividualPatientPayloadForPackageRecommendations;
  // The text 'x' is no number, so the default city 9 is expected. Item 3 of the order precedes
  // each patient's own tests, and its null line leaves no trace.
  expect(ask(carts, family, { isMember: true, cityId: 'x', order })).toEqual([
    {
      patientId: 'A',
      cityId: 9,
      groupPlan: 'ORVANA',
      genderFilters: ['FEMALE'],
      recommendationInputItems: [
        { itemId: 3, itemType: 'PACKAGE' },
        { itemId: 7, itemType: 'LABTEST' },
      ],
    },
    expect.objectContaining({
      genderFilters: null,
      recommendationInputItems: [
        { itemId: 3, itemType: 'PACKAGE' },
        { itemId: 5, itemType: 'PACKAGE' },
      ],
    }),
  ]);
});

test('children get nothing proposed', () => {
  const both = family.map(({ id }) => ({ patientId: id, cartItems: [] }));
  // Both have a cart, so only the age can keep B out.
  const eligible = recommendations.getSelectedPatientListForCartPageRecommendations;
  expect(eligible(both, family)).toEqual([family[0]]);
  expect(eligible(undefined, family)).toBe(false);
});

test('a package tells which tests it adds, and how much more it costs', () => {
  const proposed = {
    itemId: 100,
    itemName: 'Whole body',
    inclusions: [7, 8, 9, 10],
    diagnosticPricing: [{ groupPlan: 'ALL', mrp: 900, price: 450, status: 'active' }],
    diagnosticInclusions: [7, 8, 9, 10].map((itemId) => ({ itemId, name: `T${itemId}` })),
  };
  const held = [test7, test8];
  // Two tests at 250 make 500 and the package costs 450, so the difference is 450 - 500 = -50:
  // below zero the package is cheaper.
  const found = recommendations.packageRecommendationsHelper(proposed, false, [
    { patientId: 'A', cartItems: held },
  ]);
  expect(found).toMatchObject({
    invidualCartValue: 500,
    priceDiff: -50,
    addToCartObject: { id: '100', specialPrice: 450, parameterCount: 4, isSelected: true },
  });
  // The held ids are texts and the included ones numbers, yet 7 and 8 have to match.
  expect(
    recommendations.getRecommendationParameters(proposed, false, held, 500, found.addToCartObject),
  ).toMatchObject({
    existingItems: [{ itemId: 7 }, { itemId: 8 }],
    newItemText: 'T9, T10',
    priceToShow: 450,
    slashedPrice: 900,
    priceDifference: -50,
    totalInclusionCount: 4,
  });
});
