import { AppConfig, updateAppConfig } from '@/config/AppConfig';
import { setClock } from '../../../jest/timeZones';
import * as labTests from './orders';

const labTest = (id: string, isSelected: boolean | number) => ({ id, isSelected });

test('the cart counts what is selected for somebody or given to nobody', () => {
  const carts = [
    { patientId: '1', cartItems: [labTest('A', true), labTest('B', false)] },
    { patientId: '2', cartItems: [labTest('B', 0), labTest('A', 1)] },
  ];
  const cart = [labTest('A', true), labTest('B', true), labTest('C', true)];
  expect(labTests.calculateDiagnosticCartItems(cart, carts)).toEqual([labTest('A', 1), labTest('C', true)]);
  expect(labTests.calculateDiagnosticCartItems([labTest('A', 1), labTest('B', 0)], [])).toEqual([
    labTest('A', 1),
  ]);
  expect(labTests.calculateDiagnosticCartItems(null, null)).toEqual([]);

  expect(labTests.isDiagnosticSelectedCartEmpty(carts.slice(0, 1))).toEqual([
    { patientId: '1', cartItems: [labTest('A', true)] },
  ]);
  expect(labTests.isDiagnosticSelectedCartEmpty([{ patientId: '2', cartItems: [labTest('B', 0)] }])).toEqual(
    [],
  );
});

describe('settings of a city', () => {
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
    const ofCity = { ...button, ctaCityId: '9', ctaDisplayHrsArray: [8, 9, 10, 11] };
    updateAppConfig('DIAGNOSTICS_CITY_LEVEL_CALL_TO_ORDER', {
      ctaDetailsOnCityId: [ofCity],
      ctaDetailsDefault: button,
    });
    setClock('2024-06-14T10:30:00');
    expect(labTests.showDiagnosticCTA('HOME', 9)).toEqual([ofCity]);
    setClock('2024-06-14T12:05:00');
    expect(labTests.showDiagnosticCTA('HOME', 9)).toEqual([]);
    expect(labTests.showDiagnosticCTA('HOME', 287)).toEqual([button]);
    expect(labTests.showDiagnosticCTA('TESTCART', 287)).toEqual([]);
  });

  test('a city that is not listed takes what the two switches say', () => {
    updateAppConfig('DIAGNOSTICS_CITY_LEVEL_PAYMENT_OPTION', [{ cityId: '9', prepaid: true, cod: false }]);
    updateAppConfig('Enable_Diagnostics_Prepaid', false);
    expect(labTests.getDiagnosticCityLevelPaymentOptions(9)).toEqual({ prepaid: true, cod: false });
    expect(labTests.getDiagnosticCityLevelPaymentOptions('10')).toEqual({ prepaid: false, cod: true });
  });
});

test('pages by their code', () => {
  expect(['TESTCART', 'TESTPREVIOUSORDER', undefined].map(labTests.getPageId)).toEqual([
    'Cart Page',
    'Home Page',
    'Home Page',
  ]);
});

test('orders are rated once, after the sample was taken', async () => {
  const orders = ['ORDER_COMPLETED', 'SAMPLE_SUBMITTED', 'PICKUP_CONFIRMED'].map((orderStatus, index) => ({
    orderStatus,
    displayId: index,
  }));
  expect(await labTests.fetchOrderForRating([{ displayId: 0 }], orders)).toEqual([orders[1]]);
  expect(await labTests.fetchOrderForRating(null, orders)).toEqual(orders.slice(0, 2));
  expect(await labTests.fetchOrderForRating([], undefined)).toEqual([]);
  expect(await labTests.fetchOrderForRating(JSON.parse('{"displayId":0}'), orders)).toEqual([]);
});
