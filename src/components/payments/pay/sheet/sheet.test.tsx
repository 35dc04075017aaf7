/*
 * Covers the titles, the closing of the sheet, the saved cards and the CRED sheet. Closing runs on
 * fake timers because the sheet slides away before it reports. The card test uses the real store,
 * since the open card has to outlast an unmount.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import type { PaymentMethod, StoredCard } from '@/components/shared/payment/types';
import { Text } from '@/components/ui/Text';
import { store } from '@/store/store';
import { reported } from '../../../../../jest/reported';
import type { ShowBottomPopUpProps } from '../../sections';
import { CardsPopUp } from './CardsPopUp';
import { CredPayPopup } from './CredPayPopup';
import { ShowBottomPopUp } from './ShowBottomPopUp';
import { titleOf } from './titles';

/**
 * The cast lets the cards carry just the token and the brand.
 */
const cards = ['one', 'two'].map((card_token) => ({ card_token, card_brand: 'VISA' }) as StoredCard);

const sheet: Omit<ShowBottomPopUpProps, 'onDismissPopUp'> = {
  paymentMode: 'CARD',
  childComponent: <Text>Content</Text>,
  UPIapps: [],
  savedCards: cards,
};
const none = { UPIapps: [], savedCards: [] };
/**
 * An empty object will do, as titleOf looks only at the length of the list.
 */
const apps = [{}] as PaymentMethod[];

test('the title tells what the sheet holds', () => {
  expect(titleOf({ ...none, paymentMode: 'CARD' })).toBe('NEW DEBIT/CREDIT CARD');
  expect(titleOf({ ...none, paymentMode: 'CARD', savedCards: cards })).toBe('SAVED CARDS');
  expect(titleOf({ ...none, paymentMode: 'UPI' })).toBe('VPA ID');
  expect(titleOf({ ...none, paymentMode: 'UPI', UPIapps: apps })).toBe('UPI APPS');
});

// Puts the clock back even when a closing test fails halfway, so later tests do not run on fake
// timers.
afterEach(() => jest.useRealTimers());

test.each(['button-container', 'button-cross'])(
  '%s closes the sheet, its content does not',
  async (control) => {
    jest.useFakeTimers();
    const dismiss = jest.fn();
    await render(<ShowBottomPopUp {...sheet} onDismissPopUp={dismiss} />);
    await fireEvent.press(screen.getByText('Content'));
    // Longer than the 500 ms of the slide, so a dismissal set off by the content would have shown
    // by now.
    await act(() => jest.advanceTimersByTimeAsync(1000));
    expect(dismiss).not.toHaveBeenCalled();
    // Pressed twice on purpose: the second press cuts the first slide short, and still the parent
    // must hear of one dismissal.
    await fireEvent.press(screen.getByTestId(control));
    await fireEvent.press(screen.getByTestId(control));
    await act(() => jest.advanceTimersByTimeAsync(1000));
    expect(dismiss).toHaveBeenCalledTimes(1);
  },
);

test('one saved card is open at most, also when the sheet opens again', async () => {
  const page = (savedCards: StoredCard[]) => (
    <Provider store={store}>
      <CardsPopUp
        savedCards={savedCards}
        cardTypes={[]}
        amount={500}
        onPressNewCard={() => {}}
        onPressSavedCardPayNow={() => {}}
      />
    </Provider>
  );
  // Looked up anew on each call, because the rows change with the store and the component is
  // mounted twice.
  const rows = () => screen.getAllByTestId('button-savedCard');
  const open = () => rows().map((row) => Boolean(row.props.accessibilityState?.expanded));
  await render(page(cards));
  const events = await reported('9716410002', () => fireEvent.press(rows()[0]!), 3);
  // Session recording reports are set aside, which leaves the two events of toggle in the order
  // they are sent.
  const told = events.filter(({ service }) => service !== 'sessionRecording');
  expect(told.map(({ name, data }) => [name, data?.['Payment Method']])).toEqual([
    ['save_card_checked', undefined],
    ['Payment method expand', 'VISA'],
  ]);
  await fireEvent.press(rows()[1]!);
  expect(open()).toEqual([false, true]);
  // A new mount with the same store must find the second card still open.
  await screen.unmount();
  await render(page(cards));
  expect(open()).toEqual([false, true]);
  // Pressing the open card closes it, so no row is left expanded.
  await fireEvent.press(rows()[1]!);
  expect(open()).toEqual([false, false]);
  // Without saved cards the heading goes, while the row for a new card stays.
  await screen.rerender(page([]));
  expect(screen.queryByText('NEW DEBIT/CREDIT CARD')).toBeNull();
  screen.getByText('Pay with a New Card');
});

test('CRED can be paid with although it fails often', async () => {
  const pay = jest.fn();
  const layout = { ctaText: 'Pay via CRED', subText: 'With your own cards' };
  // DOWN is the status that dims the row; the button must work all the same.
  const paymentMethod = { payment_methods: [{ outage_list: [{ outage_status: 'DOWN' }] }] };
  await render(
    <CredPayPopup
      credInfo={{ paymentMethod: 'CRED', layout }}
      paymentMethod={paymentMethod as never}
      onPressPayNow={pay}
    />,
  );
  screen.getByText('Pay via CRED');
  screen.getByText('With your own cards');
  await fireEvent.press(screen.getByText('PAY NOW'));
  expect(pay).toHaveBeenCalledTimes(1);
});
