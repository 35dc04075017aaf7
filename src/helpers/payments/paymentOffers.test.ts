/*
 * Checks the wording of offers, the choice of the best one, the list of a group's methods and the
 * version check. Except for the version check, which reads the shared configuration, the cases
 * depend on their arguments alone.
 */
import { AppConfig, updateAppConfig } from '@/config/AppConfig';
import {
  getBestOffer,
  getOfferDescription,
  getPaymentMethodsInfo,
  paymentModeVersionCheck,
} from './paymentOffers';

// An amount must be above 50 to be named: 50 off gives way to 75.50 back, and 50 for both leaves
// the offer's own description. Amounts appear as they came, so '75.50' keeps its last zero.
test.each([
  ['1500.00', 0, 'Get ₹1500.00 off on Paytm wallet'],
  ['50', '75.50', 'Get ₹75.50 cashback on Paytm wallet'],
  [50, 50, 'Flat 5% back'],
])('an offer of %p off and %p back', (discount_amount, cashback_amount, text) => {
  const offer = { discount_amount, cashback_amount, description: { description: 'Flat 5% back' } };
  expect(getOfferDescription(offer, { payment_method_name: 'Paytm', name: 'PAYTM' })).toBe(text);
});

test('the best offer for an instrument', () => {
  const answer = {
    offers: [{ offer_id: 'O1' }, { offer_id: 'O2' }],
    best_offer_combinations: [
      { payment_method_reference: 'card', offers: [{ offer_id: 'O2' }] },
      { payment_method_reference: 'none', offers: [] },
    ],
  };
  // The combination only names O2; the offer itself comes from `offers`, where it is not the
  // first.
  expect(getBestOffer(answer, 'card')).toEqual({ offer_id: 'O2' });
  expect([getBestOffer(answer, 'none'), getBestOffer(answer, 'other'), getBestOffer(null, 'card')]).toEqual(
    Array(3).fill(undefined),
  );
});

test('the methods of a group', () => {
  const groups = [{ name: 'WALLET', payment_methods: [{ payment_method_code: 'PAYTM' }] }];
  expect(getPaymentMethodsInfo(groups, 'WALLET')).toEqual([
    { payment_method_type: 'WALLET', payment_method: 'PAYTM', payment_method_reference: 'PAYTM' },
  ]);
  expect(getPaymentMethodsInfo(groups, 'UPI')).toEqual([]);
});

// Parts compare as numbers, so 6.10 is newer than 6.9. With no minimum, or an installed version
// that cannot be read, the method stays usable.
test.each([
  ['6.1', '6.1.0', true],
  ['6.1', '6.2.0', false],
  ['6.10.0 (412)', '6.9.0', true],
  ['6.1', '', true],
  ['unknown', '6.2.0', true],
])('version %p can use what needs %p: %p', (installed, minimum, isUsable) => {
  // Put back afterwards, as the configuration outlives the case. `Android_Version` is what counts
  // as long as `isIos()` is false here.
  const before = AppConfig.Configuration.Android_Version;
  updateAppConfig('Android_Version', installed);
  expect(paymentModeVersionCheck(minimum)).toBe(isUsable);
  updateAppConfig('Android_Version', before);
});
