/*
 * Sets the link of one tile, asks for its action and checks which of three ways is taken: a screen
 * of the application, the browser or the fallback.
 */
import { waitFor } from '@testing-library/react-native';
import { Linking } from 'react-native';
import { AppConfig, updateAppConfig } from '@/config/AppConfig';
import { settings } from '@/config/settings';
import { ports } from '@/helpers/ports';
import { getHomeCTAAction } from './getHomeCTAAction';

/**
 * The configuration is shared by all cases, so the built-in value is kept here and put back after
 * each.
 */
const builtIn = AppConfig.Configuration.HOME_CTA_CONFIG;
afterEach(() => updateAppConfig('HOME_CTA_CONFIG', builtIn));

test.each([
  ['', 'fallback'],
  ['vudovuderovozi://Medicine', 'Medicine'],
  [`${settings.localBackend}/site/offers`, 'browser'],
  ['https://elsewhere.test/', 'fallback'],
])('the link "%s" of a tile leads to: %s', async (action_deeplink, expected) => {
  const led: string[] = [];
  jest.spyOn(Linking, 'openURL').mockImplementation(async () => void led.push('browser'));
  ports.linkRouter = {
    handleOpenURL: (link) => ({ routeName: link.split('://')[1] }),
    pushTheView: ({ routeName = '' }) => void led.push(routeName),
  };
  updateAppConfig('HOME_CTA_CONFIG', [{ id: 1, title: 'Medicines', action_deeplink }]);
  getHomeCTAAction(1, () => led.push('fallback'));
  // The way into the application first awaits storage, hence the wait. Comparing the whole list
  // also fails if two ways were taken.
  await waitFor(() => expect(led).toEqual([expected]));
});
