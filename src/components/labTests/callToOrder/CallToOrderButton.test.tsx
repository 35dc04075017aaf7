/*
 * Checks the choice of number, label and delay by itself, then the button on the screen with its
 * real providers. Both tests read the same global configuration, which is replaced before each one
 * and put back afterwards, so neither depends on the numbers the app is configured with.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Linking } from 'react-native';
import { AppConfig, updateAppConfig } from '@/config/AppConfig';
import { AppCommonDataProvider } from '@/providers/AppCommonData';
import { AuthProvider } from '@/providers/Auth';
import { DiagnosticsCartProvider } from '@/providers/DiagnosticsCart';
import { CallToOrderButton } from './CallToOrderButton';
import { callToOrderOf } from './model';

/**
 * The empty text makes the label fall through to the app's own 'Call to Order'.
 */
const usual = { ctaPhoneNumber: '0400', ctaText: '', ctaDelaySeconds: 3 };
const ofCity = { ctaCityId: '9', ctaPhoneNumber: '0900', ctaText: 'Call us', ctaDelaySeconds: 5 };
/**
 * Read while the module loads, before `beforeEach` replaces the value.
 */
const asShipped = AppConfig.Configuration.DIAGNOSTICS_CITY_LEVEL_CALL_TO_ORDER;

beforeEach(() =>
  updateAppConfig('DIAGNOSTICS_CITY_LEVEL_CALL_TO_ORDER', {
    ctaDetailsOnCityId: [ofCity],
    ctaDetailsDefault: usual,
  } as unknown as typeof asShipped),
);
// Fake timers and the configuration would otherwise carry over into the next test.
afterEach(() => {
  jest.useRealTimers();
  updateAppConfig('DIAGNOSTICS_CITY_LEVEL_CALL_TO_ORDER', asShipped);
});

test('each city has its own line, and the rest of the country one', () => {
  expect(callToOrderOf(9, true)).toEqual({ phoneNumber: '0900', label: 'Call us', delaySeconds: 5 });
  expect(callToOrderOf(9, false)).toEqual({ phoneNumber: '0400', label: 'Call to Order', delaySeconds: 3 });
  // A served city without an entry borrows the usual number but not the usual delay, hence 0 and
  // not 3.
  expect(callToOrderOf(12, true)).toEqual({ phoneNumber: '0400', label: 'Call to Order', delaySeconds: 0 });
});

test('comes after its delay and dials; the small one only opens', async () => {
  jest.useFakeTimers();
  const open = jest.spyOn(Linking, 'openURL').mockResolvedValue(undefined);
  const grow = jest.fn();
  const button = (isSmall: boolean) => (
    <AppCommonDataProvider>
      <AuthProvider>
        <DiagnosticsCartProvider>
          <CallToOrderButton
            cityId={9}
            slideCallToOrder={isSmall}
            onPressSmallView={grow}
            onPressCross={jest.fn()}
          />
        </DiagnosticsCartProvider>
      </AuthProvider>
    </AppCommonDataProvider>
  );
  await render(button(false));
  expect(screen.queryByText('Call to Order')).toBeNull();
  // Exactly the 3 seconds of `usual`; the timer's state update has to happen inside `act`.
  await act(async () => jest.advanceTimersByTime(3000));
  await fireEvent.press(screen.getByText('Call to Order'));
  expect(open).toHaveBeenCalledWith('tel:0400');
  // The same button is drawn again, so its delay has already passed and no time needs to be
  // advanced.
  await screen.rerender(button(true));
  await fireEvent.press(screen.getByTestId('button-call'));
  expect(grow).toHaveBeenCalledTimes(1);
  // Still the one call from the large button: pressing the small one dialled nothing.
  expect(open).toHaveBeenCalledTimes(1);
});
