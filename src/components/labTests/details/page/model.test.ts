/*
 * Checks the decisions behind the details page as plain functions, without rendering: which
 * sections and items it offers, under which titles, when the price has left the screen, what the
 * main button does, at which plan an item is ordered and whether it can be ordered by telephone.
 * Cases about suggestions spread an empty set and fill in just the lists they are about. The
 * telephone cases alone change something shared, the app configuration, and put it back.
 */
import { AppRoutes } from '@/common/routes';
import { AppConfig, updateAppConfig } from '@/config/AppConfig';
import { cartItemOf, mainActionOf, testInfoOf } from '../data/model';
import type { Suggestions, TestInfo } from '../types';
import { bookedWith, canCallToOrder, isPriceAway, jumpsOf, relatedTo, widgetsToShow } from './model';

const nothing: Suggestions = {
  relatedPackages: [],
  relatedTests: [],
  frequentlyBooked: [],
  topBooked: [],
  widgets: [],
  arePackagesLoading: false,
  isFrequentlyBookedLoading: false,
};
const items = (...ids: number[]) => ids.map((itemId) => ({ itemId }));
/**
 * Gives the whole item where there is no itemId, so that a wrong entry shows up in the failure
 * message.
 */
const idsIn = (list: readonly object[]) => list.map((item) => ('itemId' in item ? item.itemId : item));
const content = { diagnosticFAQs: [{ faqQuestion: 'Why?' }] };

// The expected order is fixed as booked, related, questions. Related tests alone get a section on
// the page but no jump, because jumpsOf asks for packages only.
test.each([
  ['no more than questions', {}, ['questions']],
  ['what others book', { frequentlyBooked: items(1), topBooked: items(2) }, ['booked', 'questions']],
  ['tests alone, to which nothing leads', { relatedTests: items(1) }, ['questions']],
  ['all', { topBooked: items(2), relatedPackages: items(3) }, ['booked', 'related', 'questions']],
])('the page leads down to %s', (_, found, sections) => {
  const jumps = jumpsOf({ ...nothing, ...found }, undefined, content);
  expect(jumps.map(({ section }) => section)).toEqual(sections);
});

// Item 2 is contained and goes before the cut to four, so 5 moves up: 1, 3, 4, 5. Companions
// replace the usual tests entirely; a single 9 is not filled up with top booked ones.
test('offers four tests that the item does not hold, its own companions before the usual ones', () => {
  const testInfo = { inclusions: [2] } as TestInfo;
  const usual = { ...nothing, topBooked: items(1, 2, 3, 4, 5, 6) };
  expect(bookedWith(usual, testInfo)).toMatchObject({ title: 'Top Booked Tests', items: items(1, 3, 4, 5) });
  expect(bookedWith({ ...usual, frequentlyBooked: items(9) }, testInfo)).toMatchObject({
    title: 'Frequently booked together',
    items: items(9),
  });
});

// Packages go first and the cut to four comes after joining: 1, 2, 5 and 3, 4 lose the 4. Titles
// of one kind bring their own space before the name from the configuration, the mixed one gets it
// in relatedTo.
test.each([
  [items(1, 2), items(), 'Top Packages with Iron', [1, 2]],
  [items(), items(3), 'Top Tests with Iron', [3]],
  [items(1, 2, 5), items(3, 4), 'Top Tests and Packages with Iron', [1, 2, 5, 3]],
])('related items stand under one heading', (relatedPackages, relatedTests, title, ids) => {
  const related = relatedTo({ ...nothing, relatedPackages, relatedTests }, 'Iron');
  expect([related.title, idsIn(related.items)]).toEqual([title, ids]);
});

// Compared as text, '10' would come before '9'; as numbers 9 leads. The widget of rank 1 falls out
// because its item has no price.
test('shows the widgets that have prices, in the order of their numbers', () => {
  const diagnosticWidgetData = [{ itemId: 1, diagnosticPricing: [{ price: 5 }] }];
  const widgets = ['10', '9', '1'].map((diagnosticwidgetsRankOrder) => ({
    diagnosticwidgetsRankOrder,
    diagnosticWidgetData: diagnosticwidgetsRankOrder === '1' ? items(1) : diagnosticWidgetData,
  }));
  expect(widgetsToShow(widgets)).toEqual([widgets[1], widgets[0]]);
});

// The height is 60 throughout. On 780 the allowance is 780 / 12.5 = 62.4, so 122 leaves 59.6 and
// is away, while 123 leaves 60.6 and is not. On 640 it is about 44.1, and 104 leaves 59.9; on 568
// about 34.4, and 95 leaves 60.6.
test.each([
  [780, 122, true],
  [780, 123, false],
  [640, 104, true],
  [568, 95, false],
])('on a screen of %s the price at %s has left it: %s', (windowHeight, top, isAway) => {
  expect(isPriceAway(top, 60, windowHeight)).toBe(isAway);
});

const fromCart = { comingFrom: AppRoutes.CartPage, changeCTA: true };
// The first case that fits wins: being in the order beats coming from the cart, and that beats
// being in the cart. Coming from the cart without changeCTA changes nothing.
test.each([
  ['an item of the order in change', fromCart, true, true, 'ALREADY ADDED', 'openCart'],
  ['who comes from the cart', fromCart, false, true, 'ADD & PROCEED TO CART', 'addAndOpenCart'],
  ['an item in the cart', {}, false, true, 'PROCEED TO CART', 'openCart'],
  ['another item', { comingFrom: AppRoutes.CartPage }, false, false, 'ADD TO CART', 'add'],
])('the button for %s', (_, params, isOrdered, isInCart, title, does) => {
  expect(mainActionOf(params, isOrdered, isInCart)).toEqual({ title, does });
});

test.each([
  ['its special discount, where nothing else sells it', 'inactive', 'SPECIALDISCOUNTS'],
  ['the usual price, where that is the same', 'active', 'ALL'],
])('an item is ordered at %s', (_, status, groupPlan) => {
  // Both plans cost 750. With ALL active the tie goes to ALL; with ALL inactive only the special
  // discount is left.
  const plan = { mrp: 1000, price: 750, status };
  const special = { ...plan, groupPlan: 'SPECIALDISCOUNTS', status: 'active' };
  const info = testInfoOf({ diagnosticPricing: [{ ...plan, groupPlan: 'ALL' }, special] }, 101)!;
  expect(cartItemOf(info, {})).toMatchObject({ groupPlan, specialPrice: 750 });
});

const pages = { ctaProductPageArray: ['TESTDETAIL'], ctaItemIds: [101] };
/**
 * With all hours from 0 to 23 the result does not depend on when the tests run; an empty list
 * means no hour at all.
 */
const everyHour = Array.from({ length: 24 }, (_, hour) => hour);
// While the city's entry applies, its item list alone decides, so 102 is refused. Without a shown
// hour the entry drops out and the default takes over, which allows any item, but only where
// isServed is false.
test.each([
  ['a test that the city takes by telephone', 101, 9, true, everyHour, true],
  ['another test', 102, 9, true, everyHour, false],
  ['any test at night, where no samples are collected', 102, 9, false, [], true],
  ['any test at night, where they are', 101, 9, true, [], false],
  ['a test in a city without a line of its own', 101, 12, false, [], true],
])('whether %s can be ordered by telephone', (_, itemId, cityId, isServed, ctaDisplayHrsArray, expected) => {
  // Kept to be put back at the end, since the configuration is shared between the cases.
  const asShipped = AppConfig.Configuration.DIAGNOSTICS_CITY_LEVEL_CALL_TO_ORDER;
  const ofCity = { ...asShipped.ctaDetailsDefault, ...pages, ctaCityId: 9, ctaDisplayHrsArray };
  updateAppConfig('DIAGNOSTICS_CITY_LEVEL_CALL_TO_ORDER', {
    ctaDetailsOnCityId: [ofCity],
    ctaDetailsDefault: { ...asShipped.ctaDetailsDefault, ...pages },
  });
  expect(canCallToOrder(itemId, cityId, isServed)).toBe(expected);
  updateAppConfig('DIAGNOSTICS_CITY_LEVEL_CALL_TO_ORDER', asShipped);
});
