/*
 * Tests the settings that depend on city, page and hour, the names of pages, and the choice of
 * orders to rate. The first group changes the shared configuration and the clock, so both are put
 * back after each test.
 */
import { AppConfig, updateAppConfig } from '@/config/AppConfig';
import { setClock } from '../../../jest/timeZones';
import * as labTests from './orders';

describe('settings of a city', () => {
  // A shallow copy is enough as long as tests replace whole settings; a change inside a nested
  // object would survive the reset.
  const before = { ...AppConfig.Configuration };
  afterEach(() => {
    Object.assign(AppConfig.Configuration, before);
    jest.useRealTimers();
  });

  test('the call-to-order button shows by page, city and hour', () => {
    const button = {
      ctaProductPageArray: ['HOME'],
      ctaDelaySeconds: 0,
      ctaPhoneNumber: '',
      ctaText: 'Call to Order',
      ctaItemIds: [],
      ctaDisplayHrsArray: [],
    };
    // The city is given as text but asked for as the number 9, and the two must match.
    const ofCity = { ...button, ctaCityId: '9', ctaDisplayHrsArray: [8, 9, 10, 11] };
    updateAppConfig('DIAGNOSTICS_CITY_LEVEL_CALL_TO_ORDER', {
      ctaDetailsOnCityId: [ofCity],
      ctaDetailsDefault: button,
    });
    // Half past ten falls into the listed hour 10. Five past twelve is hour 12, which is not
    // listed.
    setClock('2024-06-14T10:30:00');
    expect(labTests.showDiagnosticCTA('HOME', 9)).toEqual([ofCity]);
    setClock('2024-06-14T12:05:00');
    // A listed city outside its hours gets nothing; the default does not step in.
    expect(labTests.showDiagnosticCTA('HOME', 9)).toEqual([]);
    // City 287 is not listed and takes the default, whose empty list of hours sets no limit.
    expect(labTests.showDiagnosticCTA('HOME', 287)).toEqual([button]);
    expect(labTests.showDiagnosticCTA('TESTCART', 287)).toEqual([]);
  });

  test('a city that is not listed takes what the two switches say', () => {
    updateAppConfig('DIAGNOSTICS_CITY_LEVEL_PAYMENT_OPTION', [{ cityId: '9', prepaid: true, cod: false }]);
    // Only the prepaid switch is changed. The `cod: true` expected for city 10 relies on the other
    // switch as it is configured.
    updateAppConfig('Enable_Diagnostics_Prepaid', false);
    expect(labTests.getDiagnosticCityLevelPaymentOptions(9)).toEqual({ prepaid: true, cod: false });
    expect(labTests.getDiagnosticCityLevelPaymentOptions('10')).toEqual({ prepaid: false, cod: true });
  });
});

test('pages by their code', () => {
  // A missing code leads to the home page.
  expect(['TESTCART', 'TESTPREVIOUSORDER', undefined].map(labTests.getPageId)).toEqual([
    'Cart Page',
    'Home Page',
    'Home Page',
  ]);
});

test('orders are rated once, after the sample was taken', async () => {
  // The index serves as `displayId`, so the first order has 0, which must still be recognised as
  // rated.
  const orders = ['ORDER_COMPLETED', 'SAMPLE_SUBMITTED', 'PICKUP_CONFIRMED'].map((orderStatus, index) => ({
    orderStatus,
    displayId: index,
  }));
  expect(await labTests.fetchOrderForRating([{ displayId: 0 }], orders)).toEqual([orders[1]]);
  expect(await labTests.fetchOrderForRating(null, orders)).toEqual(orders.slice(0, 2));
  expect(await labTests.fetchOrderForRating([], undefined)).toEqual([]);
  expect(await labTests.fetchOrderForRating(JSON.parse('{"displayId":0}'), orders)).toEqual([]);
});
