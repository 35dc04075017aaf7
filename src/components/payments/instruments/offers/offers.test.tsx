/*
 * Renders the offer components as a user meets them and checks what is shown, reported and called
 * back. Alerts open through the real UIElementsProvider, so the tests also cover how the
 * components and that context work together. Small builders make offers and modes with just the
 * fields the components read, cast to the full types.
 */
import { fireEvent, render, screen, within } from '@testing-library/react-native';
import type { Offer, PaymentMode } from '@/components/shared/payment/types';
import { Button } from '@/components/ui/Button';
import { UIElementsProvider } from '@/components/ui/UIElements';
import { useUIElements } from '@/components/ui/UIElementsContext';
import { updateAppConfig } from '@/config/AppConfig';
import { reported } from '../../../../../jest/reported';
import { InvalidOffer } from './InvalidOffer';
import { OfferInfo } from './OfferInfo';
import { Offers } from './Offers';
import { OtherPaymentOptions } from './OtherPaymentOptions';

const offer = (title: string, tnc: string) =>
  ({
    offer_id: title,
    offer_description: { title, description: `About ${title}`, tnc, sponsored_by: 'visa' },
  }) as Offer;

/**
 * showVelAlert comes from context, so it has to be read in a component below the provider and not
 * in the test itself.
 */
function Page({ offers }: { offers: Offer[] }) {
  const { showVelAlert } = useUIElements();
  return (
    <Offers offers={offers} onPressTnC={(one) => showVelAlert({ children: <OfferInfo offer={one} /> })} />
  );
}

test('offers unfold, and each shows its terms', async () => {
  const offers = [offer('Ten off', '- From ₹500\n- Once'), offer('Five back', 'For all')];
  await render(<Page offers={offers} />, { wrapper: UIElementsProvider });
  expect(screen.queryByText('Five back')).toBeNull();

  const events = await reported(
    '9716410001',
    async () => {
      await fireEvent.press(screen.getByText('SHOW ALL OFFERS'));
      await fireEvent.press(screen.getByRole('button', { name: 'T&C Apply: Ten off' }));
    },
    2,
  );
  // The order matters: unfolding is reported first, then the terms.
  expect(events.map(({ name }) => name)).toEqual(['show_all_bank_offers', 'Show TnC (type = offer)']);
  screen.getByText('Five back');
  await screen.findByText('From ₹500');
  screen.getByText('Once');
  // The leading hyphen makes an empty piece that must not become a third bullet.
  expect(screen.getAllByText('•')).toHaveLength(2);
  await fireEvent.press(screen.getByText('OK, GOT IT'));
  expect(screen.queryByText('Once')).toBeNull();

  await fireEvent.press(screen.getByText('SHOW LESS'));
  expect(screen.queryByText('Five back')).toBeNull();
  await screen.rerender(<Page offers={offers.slice(0, 1)} />);
  // The pattern matches both labels of the toggle, so this proves it is gone for a single offer,
  // even after earlier unfolding.
  expect(screen.queryByText(/SHOW/)).toBeNull();
});

/**
 * Higher than the 6.1 set in the test below, so whatever asks for it must be unsupported.
 */
const FUTURE = '99.0.0';
/**
 * Makes one method per entry in versions, so the default empty list gives a mode without methods.
 */
const mode = (name: string, versions: (string | null)[] = [], more: Partial<PaymentMode> = {}) =>
  ({
    name,
    payment_methods: versions.map((minimum_supported_version) => ({ minimum_supported_version })),
    ...more,
  }) as PaymentMode;

test('other ways to pay show when this user and this version can use one of them', async () => {
  updateAppConfig('Android_Version', '6.1');
  const open = jest.fn();
  // Each mode tries one rule. The first and last have no entry in the table, COD needs no methods,
  // CARD has just a method that is too new, UPI has one usable method out of two, WALLET is too
  // new as a whole, and CRED depends on eligibility.
  const modes = [
    mode('OTHER_BANKS', ['']),
    mode('COD'),
    mode('CARD', [FUTURE]),
    mode('UPI', [FUTURE, null], { banner_text: 'Fast and free' }),
    mode('WALLET', [''], { minimum_supported_version: FUTURE }),
    mode('CRED', ['']),
    mode('HEALTH_CREDITS', ['']),
  ];
  const page = (isEligible: boolean) => (
    <OtherPaymentOptions
      paymentOptions={modes}
      cred={{ paymentMethod: 'CRED', isEligible }}
      onPressOtherPaymentOption={open}
    />
  );
  // The name is the first text in a row; a banner would come after it.
  const names = () => screen.getAllByRole('button').map((row) => within(row).getAllByText(/./)[0]);
  await render(page(false));
  expect(names()).toEqual([screen.getByText('Pay on Delivery'), screen.getByText('UPI Apps')]);
  screen.getByText('Fast and free');
  await fireEvent.press(screen.getByText('UPI Apps'));
  // The parent must get the very mode that was passed in, not the row made from it.
  expect(open.mock.calls).toEqual([[modes[3]]]);
  await screen.rerender(page(true));
  screen.getByText('CRED pay');
});

test('a refused offer leads on without it, or back to the other ways to pay', async () => {
  const goOn = jest.fn();
  // The button opens the alert from inside the provider, as a failed payment would.
  function Failure() {
    const { showVelAlert, hideVelAlert } = useUIElements();
    const refuse = () =>
      showVelAlert({
        children: <InvalidOffer errCode="JP702" onPressContinue={goOn} onPressRetry={hideVelAlert} />,
        unDismissable: true,
      });
    return <Button title="PAY" onPress={refuse} />;
  }
  await render(<Failure />, { wrapper: UIElementsProvider });
  await fireEvent.press(screen.getByText('PAY'));
  await screen.findByText('Internal Error while applying the offer.');
  await fireEvent.press(screen.getByText('CONTINUE WITHOUT OFFER & PAY'));
  expect(goOn).toHaveBeenCalledTimes(1);
  // goOn is a mock that doesn't hide the alert, so the retry button is still there to press. It
  // gets hideVelAlert, which closes the alert.
  await fireEvent.press(screen.getByText('RETRY WITH ANOTHER PAYMENT METHOD'));
  expect(screen.queryByText(/CONTINUE/)).toBeNull();
});
