/*
 * Checks the events that the lab test functions send, by running them through `reported` and
 * comparing names and attributes with what came out. Each test wraps its calls in a function and
 * passes it on with a mobile number and the number of events it then works with. The order of the
 * events matters, since many tests pick them by position. A shared patient without a date of birth
 * serves as the user, and the expected values show how zeros, missing fields, dates and lists end
 * up as text.
 */
import dayjs from 'dayjs';
import { getPricesForItem } from '@/helpers/labTests/prices';
import { reported } from '../../../../jest/reported';
import { DiagnosticItemSearched } from './browsing';
import {
  DiagnosticAddToCartEvent,
  DiagnosticCartViewed,
  DiagnosticModifyCart,
  DiagnosticRemoveFromCartClicked,
} from './cart';
import { DiagnosticAddressSelectedFirebase_AppsFlyer, DiagnosticCouponAction } from './checkout';
import { DiagnosticDetailsViewed } from './details';
import { postScrollScreenDiagEvent } from './home';
import { DiagnosticReorderClicked } from './orders';
import { DiagnosticPackageRecommendationEvent } from './recommendations';

const mobile = '9111120091';
/**
 * Has no date of birth on purpose of the expectations below, which count on an empty age in the
 * cart and '0' for scrolling.
 */
const asha = {
  id: 'A',
  uhid: 'V.1',
  firstName: 'Asha',
  lastName: 'Rao',
  gender: 'FEMALE',
  mobileNumber: '+91',
};
/**
 * The common part of most events. Tests that need a member or no membership at all build their
 * own.
 */
const about = { patient: asha, isMember: false };

test('an item in the cart is told to all three services', async () => {
  // A price of 0 is used because a plain truth check would drop it, and the second patient has no
  // last name, so joining the names must not leave a stray space.
  const add = () =>
    DiagnosticAddToCartEvent({
      ...about,
      itemName: 'Sugar',
      itemId: 12,
      itemType: 'Test',
      price: 0,
      priceToShow: 0,
      source: 'Full Search',
      city: 'Hyderabad',
      tags: { sugar: [12] },
      patients: [asha, { firstName: 'Ravi' }],
    });
  // One call gives three events, in this order. A change of the sending order would swap the names
  // here and fail the test.
  const [engagement, attribution, analytics] = await reported(mobile, add, 3);
  // The tag 'sugar' is told because its list holds item 12. Both ages are '' but keep their
  // places, so they still line up with the names.
  expect(engagement).toMatchObject({
    name: 'Diagnostic add to cart',
    data: {
      'Item Price': '0',
      'Price Plan': 'ALL',
      'Orvana cashback': '0',
      Ctag: '["sugar"]',
      'Patient Name': '["Asha Rao","Ravi"]',
      'Patient Age': '["",""]',
    },
  });
  // No keyword was passed, so the key itself must be absent and not merely empty.
  expect(engagement?.data).not.toHaveProperty('Keyword');
  // The same price of 0 is text here and a number in the third event.
  expect(attribution).toMatchObject({
    name: 'Diagnostics_AddtoCart',
    data: { af_price: '0', af_quantity: 1 },
  });
  expect(analytics).toMatchObject({ name: 'ItemAddedtoCart', data: { Price: 0, DiscountedPrice: 0 } });
});

test('a removed item is no longer among those in the cart', async () => {
  // The cart holds the id as the text '12' while the removed one is the number 12. They must count
  // as equal, which leaves just 7 and 'TSH'.
  const cartItems = [{ id: '12' }, { id: 7, name: 'TSH' }];
  const removed = { itemId: 12, itemName: 'Sugar', pincode: '500030', mode: 'Customer' as const, cartItems };
  const events = await reported(mobile, () => DiagnosticRemoveFromCartClicked({ ...about, ...removed }), 2);
  expect(events[0]?.data).toMatchObject({ itemIdsInCart: '[7]', itemNamesinCart: '["TSH"]' });
});

test('the cart tells members of their benefits first, and what packages would add', async () => {
  // `isMember` is true and `hasPlan` false, the case of a user who gets members' prices while
  // still buying the plan. Hence 'Orvana Member' is 'No' although the benefits event is sent.
  const view = () =>
    DiagnosticCartViewed({
      patient: asha,
      isMember: true,
      hasPlan: false,
      validity: { startDate: '2024-01-10', endDate: '2024-07-10' },
      pageSource: 'review page',
      cartItems: [{ id: 12, name: 'Sugar', price: 100, specialPrice: 0 }],
      allCartItems: [{ id: '12', name: 'Sugar' }],
      netAfterDiscount: 100,
      pincode: '500030',
      city: 'Hyderabad',
      couponCode: 'TESTS15',
      slot: { slotStartTime: '07:30 PM', selectedDate: '2024-06-14' },
      packages: [
        {
          itemId: 1,
          diagnosticInclusions: [
            { itemId: 12, name: 'Sugar' },
            { itemId: 7, name: 'TSH' },
          ],
        },
      ],
    });
  // The benefits event comes out before that of the cart. With `isMember` false it would not be
  // sent, and the count of 2 would not fit.
  const [benefits, cart] = await reported(mobile, view, 2);
  // From 10 January to 10 July are six months, which gives 'Half Yearly'.
  expect(benefits?.data).toMatchObject({ 'Orvana Member': 'No', 'Membership Type': 'Half Yearly' });
  // A special price of 0 is replaced by the price, 100. The package holds 12 and 7; 12 is in the
  // cart, though as the text '12', so 'TSH' alone is extra. '07:30 PM' becomes '19:30'.
  expect(cart?.data).toMatchObject({
    'Cart Items': '[{"id":12,"name":"Sugar","price":100,"specialPrice":100}]',
    'Recommendation Item ids': 'NA',
    'Slot time': '19:30',
    'Slot date': '14-06-2024',
    'Package Recommendation Extra Tests': '[["TSH"]]',
  });
  // There was no discount.
  expect(cart?.data).not.toHaveProperty('Coupon code used');
});

test('a changed booking without a visit tells the day of the change', async () => {
  const change = {
    patient: asha,
    source: 'Modify cart page',
    action: 'Item added',
    city: 'Hyderabad',
    cartItems: [[12]],
    patients: ['V.1'],
    cartValue: 100,
    updatedCartItems: [[12, 7]],
    updatedPatients: ['V.1'],
    updatedCartValue: 300,
    addressId: 'home',
  };
  // The two calls differ in the slot alone, so the dates compared below can come from nothing
  // else.
  const act = () => {
    DiagnosticModifyCart({ ...change, slot: null });
    DiagnosticModifyCart({ ...change, slot: { slotStartTime: '07:30 PM', selectedDate: '2024-06-14' } });
  };
  const events = await reported(mobile, act, 2);
  // With no slot the date is today's, so the expectation has to be computed; the second date is
  // that of the slot, with the day first.
  expect(events.map(({ data }) => data?.['Slot Date'])).toEqual([dayjs().format('DD-MM-YYYY'), '14-06-2024']);
});

test('one proposed package is named, several are listed', async () => {
  // Builds one package for each id given. The packages have no names, so the checks look at the
  // ids.
  const propose = (...ids: number[]) =>
    DiagnosticPackageRecommendationEvent({
      action: 'Recommendation list viewed',
      source: 'Cart page',
      cartItems: [],
      cartValue: 0,
      patients: [asha],
      packages: ids.map((itemId) => ({ itemId })),
      details: '[]',
    });
  const act = () => {
    propose(1);
    propose(1, 2);
  };
  const events = await reported(mobile, act, 2);
  // A single id goes out bare, as '1'. Two become a JSON list in a text, with each id quoted.
  expect(events.map(({ data }) => data?.['Recommended Package itemId'])).toEqual(['1', '["1","2"]']);
  // The key ends with a space, and the lookup fails without it.
  expect(events[0]?.data).toMatchObject({ 'No of patients ': 1 });
});

test('a coupon is described once it is applied', async () => {
  // The description is there from the start, so the first 'NA' below shows that the action
  // decides, not the lack of a text.
  const step = { ...about, city: 'Hyderabad', source: 'Coupon list', description: '15% off' };
  const act = () => {
    DiagnosticCouponAction({ ...step, action: 'Coupon list viewed' });
    DiagnosticCouponAction({ ...step, action: 'Coupon applied', status: 'Success' });
    DiagnosticCouponAction({ ...step, action: 'Coupon applied', status: 'Failed', message: 'Too late' });
  };
  const events = await reported(mobile, act, 3);
  // Before the coupon is applied both values are 'NA'. Success has a message of its own, and a
  // failure passes on the one it was given.
  expect(events.map(({ data }) => [data?.['Coupon description'], data?.['Coupon message']])).toEqual([
    ['NA', 'NA'],
    ['15% off', 'Coupon applied successfully'],
    ['15% off', 'Too late'],
  ]);
});

test('both services get a chosen address alike', async () => {
  const address = { addressLine1: '1 Main Road', city: 'Hyderabad', zipcode: '500030' };
  const events = await reported(mobile, () => DiagnosticAddressSelectedFirebase_AppsFlyer(address), 2);
  // One object is expected of both services, so a key changed for one of them fails. The missing
  // membership value arrives as the text 'null'.
  const data = { DeliveryAddress: '1 Main Road\nHyderabad - 500030', 'Orvana Membership Value': 'null' };
  expect(events).toMatchObject([{ data }, { data }]);
});

test('a search names its first results, and the scrolling the page', async () => {
  // Six results, one more than the list of top results takes: the count must say 6 while 'T6' is
  // left out.
  const results = [1, 2, 3, 4, 5, 6].map((number) => ({ diagnostic_item_name: `T${number}` }));
  const act = () => {
    // The empty keyword is what makes the search count as 'Popular'.
    DiagnosticItemSearched({ ...about, keyword: '', results, city: 'Hyderabad' });
    postScrollScreenDiagEvent({ ...about, family: [asha], scrolls: 3 });
  };
  const [search, scrolled] = await reported(mobile, act, 2);
  expect(search?.data).toMatchObject({
    Popular: 'Yes',
    'No of results': 6,
    'Top Results': '["T1","T2","T3","T4","T5"]',
  });
  // The name is the one for environments other than production, and 'Tests' stands in for the
  // source that was not passed.
  expect(scrolled).toMatchObject({
    name: 'Screen Scrolled',
    data: { 'Patient age': '0', 'Nav src': 'Tests' },
  });
});

test('the details tell what the best plan takes off', async () => {
  // `more` is spread last, so a plan can add fields or replace the usual ones. The mrp of 1000 is
  // the base of the savings below.
  const plan = (groupPlan: string, price: number, more = {}) => ({
    groupPlan,
    mrp: 1000,
    price,
    status: 'active',
    ...more,
  });
  const view = (...plans: ReturnType<typeof plan>[]) =>
    DiagnosticDetailsViewed({
      ...about,
      source: 'Deeplink',
      itemId: 12,
      itemName: 'Sugar',
      itemType: 'Test',
      price: 1000,
      prices: getPricesForItem(plans),
      city: 'Hyderabad',
      membership: { 'Orvana Membership Added': 'No' },
      inclusionsView: 'Full list',
    });
  const act = () => {
    // The member plan is the cheaper: 1000 - 875 gives '₹125', and 49.6 of cashback rounds to
    // '50'.
    view(plan('ALL', 900), plan('ORVANA', 875, { additionalOrvanaCashback: { cashbackAmount: 49.6 } }));
    // The special discount is the cheaper and asks for a percentage: 125 of 1000 is 12.5, rounded
    // to 13. The member plan at 900 is then not told.
    view(plan('SPECIALDISCOUNTS', 875, { showDiscountPercent: true }), plan('ORVANA', 900));
  };
  const events = await reported(mobile, act, 6);
  // Each of the two views sends three events, so the page's own are picked out by name.
  const ofPage = events.filter(({ name }) => name === 'Diagnostic test page viewed');
  expect(ofPage).toMatchObject([
    {
      data: {
        'Price Plan': 'ORVANA',
        'Orvana Price': 875,
        'Discount text': 'save  ₹125',
        'Orvana cashback': '50',
      },
    },
    { data: { 'Price Plan': 'SPECIALDISCOUNT', 'Orvana Price': 'NA', 'Discount text': '13% off' } },
  ]);
  expect(events[1]).toMatchObject({ name: 'ItemViewed', data: { 'Orvana Membership Added': 'No' } });
});

test('a repeated order tells how long ago the last one ended', async () => {
  // The last status lies 36 hours back, one and a half days, to show that only whole days count.
  const ended = (orderStatus: string) => ({
    slotDateTimeInUTC: '2024-06-02T10:00:00',
    diagnosticOrdersStatus: [{ orderStatus, statusDate: dayjs().subtract(36, 'hour').toISOString() }],
  });
  const act = () => {
    for (const status of ['ORDER_COMPLETED', 'PICKUP_REQUESTED'])
      DiagnosticReorderClicked({ ...about, user: asha, order: ended(status) });
  };
  const events = await reported(mobile, act, 2);
  // 'ORDER_COMPLETED' ends an order and gives 1. 'PICKUP_REQUESTED' does not, so the count falls
  // back to 0, which arrives as the text '0'.
  expect(events.map(({ data }) => data?.['No of days'])).toEqual([1, '0']);
  expect(events[0]?.data).toMatchObject({ 'Previous order date': '2nd Jun 2024' });
});
