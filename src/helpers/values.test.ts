/*
 * Checks small formatting helpers by table: a row runs a list of inputs through one function and
 * compares the whole list of results at once. Two payment functions have tests of their own below,
 * as one depends on the version in the app config and the other sends an analytics event, which a
 * spy catches.
 */
import { updateAppConfig } from '@/config/AppConfig';
import { cleverTap } from '@/platform/analytics';
import { getHospitalLocation } from './consultations/hospitals';
import * as payments from './payments/paymentMethods';
import * as values from './values';

/**
 * Has neither streetLine2 nor zipCode, so the first address shows how both are left out; the
 * second row adds them.
 */
const facility = { streetLine1: 'Road 72', city: 'Hyderabad', state: 'Telangana', country: 'India' };

// 2.005 becomes '2.00' because its binary value lies just below 2.005, and the text '2.5' stays as
// it is since isFloat accepts numbers only. A coupon of 14 characters passes whole, one of 15
// keeps its first and last five. A maximum of -2 goes straight to slice, which drops the last two
// of three.
test.each<[string, result: unknown, expected: unknown]>([
  [
    'decimals',
    [0, '', null, 2, 2.5, '2.5', 2.005].map(values.convertNumberToDecimal),
    [0, '', '', 2, '2.50', '2.5', '2.00'],
  ],
  [
    'coupons',
    ['ABCDE12345FGHI', 'ABCDE12345FGHIJ'].map(values.compressCoupon),
    ['ABCDE12345FGHI', 'ABCDE...FGHIJ'],
  ],
  [
    'colours',
    ['#fff', '#00B38E', '#ffff', 'fff', '', '#ggg'].map(values.isHexColor),
    [true, true, false, false, false, false],
  ],
  [
    'the first of a list',
    [undefined, null, -1, 0, 2, -2].map((most) => values.dataToRenderWithMaxCount([1, 2, 3], most)),
    [[1, 2, 3], [1, 2, 3], [1, 2, 3], [], [1, 2], [1]],
  ],
  ['capitals', ['asha rao', '', undefined].map(values.capitalizeFirstLetter), ['Asha rao', '', '']],
  [
    'hospitals',
    [facility, { ...facility, streetLine2: 'Film Nagar', zipCode: '500033' }].map(getHospitalLocation),
    ['Road 72, Hyderabad, Telangana, India ', 'Road 72, Film Nagar, Hyderabad, Telangana, India  - 500033'],
  ],
  [
    'codes of wallets',
    ['PAYTM', 'PAYTM_POSTPAID', 'LAZYPAY'].map(payments.getDefaultLinkingWalletOTP),
    [6, 6, 4],
  ],
])('%s', (_name, result, expected) => expect(result).toEqual(expected));

test('ways to pay that this version knows', () => {
  updateAppConfig('Android_Version', '5.0.0');
  // Against 5.0.0 a mode without a minimum and one from 4.9 stay, while one that needs 5.0.1 goes.
  const modes = [{}, { minimum_supported_version: '4.9' }, { minimum_supported_version: '5.0.1' }];
  expect(payments.supportedPaymentModes(modes)).toEqual(modes.slice(0, 2));
});

test('the payment page tells what it offers', () => {
  const event = jest.spyOn(cleverTap, 'event').mockResolvedValue();
  const upi = { name: 'UPI', payment_methods: [{ payment_method_name: 'PhonePe' }] };
  payments.paymentPageViewClevertapEvent([upi, { ...upi, name: 'OTHER_BANKS' }, { name: 'COD' }], {
    linked_wallets: [{ wallet: 'PAYTM' }],
    recently_used_or_defined: [upi],
    saved_cards: { cards: [{ card_brand: 'VISA', card_type: 'CREDIT' }] },
  });
  // Preferred counts one wallet, one UPI method and one saved card, 3 in all. OTHER_BANKS and COD,
  // which has no methods, do not appear in the list of all methods.
  expect(event).toHaveBeenCalledWith('Payment page view', {
    'Number of preferred payments': 3,
    'Methods in preferred': ['PAYTM', 'UPI_PhonePe', 'VISA_CREDIT'],
    'List of all payment methods': { UPI: ['PhonePe'] },
  });
});
