/*
 * Checks when the call-to-order button shows and how page codes become page names. The settings
 * are replaced and the clock is set for each step, and both are put back afterwards so that other
 * tests see the real ones.
 */
import { AppConfig, updateAppConfig } from '@/config/AppConfig';
import { setClock } from '../../../jest/timeZones';
import * as labTests from './callToOrder';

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
    // The hours are whole hours of the day: 10:30 falls in hour 10 and shows the button, 12:05
    // falls in hour 12 and does not.
    const ofCity = { ...button, ctaCityId: '9', ctaDisplayHrsArray: [8, 9, 10, 11] };
    updateAppConfig('DIAGNOSTICS_CITY_LEVEL_CALL_TO_ORDER', {
      ctaDetailsOnCityId: [ofCity],
      ctaDetailsDefault: button,
    });
    setClock('2024-06-14T10:30:00');
    expect(labTests.showDiagnosticCTA('HOME', 9)).toEqual([ofCity]);
    setClock('2024-06-14T12:05:00');
    expect(labTests.showDiagnosticCTA('HOME', 9)).toEqual([]);
    // City 287 has no entry and gets the default, whose empty list of hours is not consulted.
    expect(labTests.showDiagnosticCTA('HOME', 287)).toEqual([button]);
    expect(labTests.showDiagnosticCTA('TESTCART', 287)).toEqual([]);
  });
});

test('pages by their code', () => {
  expect(['TESTCART', 'TESTPREVIOUSORDER', undefined].map(labTests.getPageId)).toEqual([
    'Cart Page',
    'Home Page',
    'Home Page',
  ]);
});
