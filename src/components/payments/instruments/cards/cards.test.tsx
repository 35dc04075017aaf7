/*
 * Drives the two card sections the way a buyer does, by typing and pressing, against a payment
 * that `paymentOf` sets up through the client. The saved cards are rendered with plain props. The
 * new card needs a small parent, `Screen`, which holds the verdict on the number and the offers,
 * as the form reads both back through its props. Tests that change the network put a wrapper or a
 * failure in place of the global `fetch`, and it is restored after each.
 */
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { useState } from 'react';
import { tellNews } from '@/common/news';
import type { PaymentMethod, StoredCard } from '@/components/shared/payment/types';
import { getOffersList } from '@/graphql/calls/pharmacy';
import { GET_PAYMENT_METHODS } from '@/graphql/documents/payments/orders';
import { planBuyer } from '../../../../../jest/planBuyer';
import type { CardOffers, OfferInstrument } from '../../sections';
import { Cards } from './Cards';
import { NewCard } from './NewCard';

const AMOUNT = 600;

/** What the payment screen hands to its sections. */
async function paymentOf(mobile: string) {
  // The order matters: the payment is begun with the id that the purchase gives, and the token for
  // card calls comes only from that beginning.
  const { client, buy, begin } = await planBuyer(mobile);
  const paymentId = await buy();
  const { mobile_token } = await begin(paymentId);
  const { data } = await client.query({
    query: GET_PAYMENT_METHODS,
    variables: { payment_order_id: paymentId, prepaid_amount: AMOUNT },
  });
  const answer = data.getPaymentMethodsV3!;
  return {
    savedCards: answer.saved_card_list!.cards!,
    cardTypes: answer.all_payment_modes!.find(({ name }) => name === 'CARD')!.payment_methods!,
    customerInfo: { clientAuthToken: mobile_token!.client_auth_token!, customerId: 'customer' },
    // Asks through the same client for the same payment. Called with nothing, it serves as one
    // more round trip that a test can wait for.
    askOffers: async (instruments: OfferInstrument[] = [], amount = AMOUNT) =>
      (await getOffersList(client, { paymentId, amount: String(amount) }, 'subscription', instruments)).data
        .getOffersList!,
  };
}
type Payment = Awaited<ReturnType<typeof paymentOf>>;

/**
 * Every card row has the same test ID, so the index picks the card in the order shown.
 */
const press = (testID: string, index = 0) => fireEvent.press(screen.getAllByTestId(testID)[index]!);
const type = (testID: string, text: string) => fireEvent.changeText(screen.getByTestId(testID), text);
/**
 * Finds the button by its role and fails if two match, so no more than one pay button may be open
 * at a time.
 */
const payButton = () => screen.getByRole('button', { name: /PAY/ });

describe('a saved card', () => {
  const pay = jest.fn();
  // `change` alters each card before it is drawn, but the cards returned are the unaltered ones,
  // for comparing with what `pay` receives.
  async function show(change: (card: StoredCard) => StoredCard = (card) => card) {
    const { savedCards, cardTypes } = await paymentOf('9816400001');
    await render(
      <Cards
        savedCards={savedCards.map(change)}
        cardTypes={cardTypes}
        amount={AMOUNT}
        onPressNewCard={() => {}}
        onPressSavedCardPayNow={pay}
      />,
    );
    return savedCards;
  }

  // The offer takes 60 from 600, which is why the button reads ₹540.00. The first code, 123, must
  // be gone after the row is closed: the reopened row starts disabled, and 456 is what gets paid
  // with.
  test('pays less its offer, with the code typed last; closing its row forgets the code', async () => {
    const [visa] = await show();
    screen.getByText("XX-1111 • People's Credit Card");
    screen.getByText('Get ₹60 off with this card');
    await press('button-savedCard');
    await type('textInput-CVV', '12');
    expect(payButton()).toBeDisabled();
    await type('textInput-CVV', '123');
    expect(payButton()).toBeEnabled();

    await press('button-savedCard');
    expect(screen.queryByTestId('textInput-CVV')).toBeNull();
    await press('button-savedCard');
    expect(payButton()).toBeDisabled();

    await type('textInput-CVV', '456');
    await fireEvent.press(screen.getByRole('button', { name: 'PAY ₹540.00' }));
    expect(pay.mock.calls).toEqual([[visa, '456', visa!.offers![0], false]]);
  });

  // Only the card of one brand is marked as down; the expired one comes so from the data. Both
  // rows are pressed, and neither may open a field for the code.
  test('that has expired, or whose bank is down, cannot be chosen', async () => {
    await show((card) => (card.card_brand === 'RUPAY' ? { ...card, outage: 'DOWN' } : card));
    screen.getByText('Experiencing high failures. Please try other payment method.');
    screen.getByText('This Card is Expired');
    await press('button-savedCard', 1);
    await press('button-savedCard', 2);
    expect(screen.queryByTestId('textInput-CVV')).toBeNull();
  });
});

describe('a new card', () => {
  const pay = jest.fn();
  // Kept before any test replaces it, so that wrappers can pass requests on and `afterEach` can
  // put it back.
  const send = globalThis.fetch;
  let payment: Payment;
  beforeAll(async () => {
    payment = await paymentOf('9705100012');
  });
  afterEach(() => {
    globalThis.fetch = send;
  });

  // The amount is a prop so that a rerender can change it while the typed card stays.
  function Screen({ cardTypes, amount = AMOUNT }: { cardTypes: PaymentMethod[]; amount?: number }) {
    const [isCardValid, setCardValid] = useState(true);
    const [offers, setOffers] = useState<CardOffers>();
    return (
      <NewCard
        cardTypes={cardTypes}
        isCardValid={isCardValid}
        setisCardValid={setCardValid}
        offers={offers}
        fetchOffers={(instruments) => void payment.askOffers(instruments, amount).then(setOffers)}
        amount={amount}
        customerInfo={payment.customerInfo}
        onPressNewCardPayNow={pay}
      />
    );
  }
  // Three years ahead in two digits, as the field takes it: a run in 2031 types 08/34.
  const year = String((new Date().getFullYear() + 3) % 100);
  async function fillIn(number: string, cardTypes = payment.cardTypes) {
    await render(<Screen cardTypes={cardTypes} />);
    await type('textInput-Card Number', number);
    await type('textInput-username', 'Asha Rao');
    await type('textInput-validity', `08/${year}`);
    await type('textInput-CVV', '123');
  }

  // Saving starts switched on, so one press on `button-saveCard` turns it off and `pay` gets
  // false. Six digits may stand in an address, as in /cardbins/411111, but the pattern 4111111 has
  // seven and would catch a longer piece of the number.
  test('is paid with the best offer for it, and its number is in no address', async () => {
    const addresses: string[] = [];
    globalThis.fetch = (request, init) => {
      addresses.push(request instanceof Request ? request.url : String(request));
      return send(request, init);
    };
    await fillIn('4111111111111111');
    await screen.findByText('Get ₹60 off with this card');
    await press('button-saveCard');
    await fireEvent.press(screen.getByRole('button', { name: 'SUBMIT AND PAY ₹540' }));
    const card = {
      cardType: 'VISA',
      cardNumber: '4111111111111111',
      ExpMonth: '08',
      ExpYear: year,
      CVV: '123',
      name: 'Asha Rao',
    };
    expect(pay.mock.calls).toEqual([[card, false, expect.objectContaining({ offer_id: 'offer-visa-10' })]]);
    expect(addresses.join()).toContain('/cardbins/411111?');
    expect(addresses.join()).not.toMatch(/4111111|client_auth_token/);
  });

  // The offer was found for 600, so at 550 it no longer counts and the button falls back to the
  // full amount. The new answer takes off a tenth again: 550 less 55 is 495.
  test('has another offer once a part of the order is cancelled', async () => {
    await fillIn('4111111111111111');
    await screen.findByText('SUBMIT AND PAY  ₹540');
    await screen.rerender(<Screen cardTypes={payment.cardTypes} amount={550} />);
    expect(payButton()).toHaveTextContent('SUBMIT AND PAY ₹550');
    await screen.findByText('SUBMIT AND PAY  ₹495');
  });

  test.each([
    ['9999991111111111', 'Invalid Card number'],
    ['371449635398431', 'Card is not supported'],
    ['4000061111111111', 'Experiencing high failures. Please try other payment method.'],
  ])('with the number %s is refused: %s', async (number, reason) => {
    // With this brand taken out of the accepted types, the second number is genuine but
    // unsupported. The other two rows do not depend on it.
    await fillIn(
      number,
      payment.cardTypes.filter((one) => one.payment_method_code !== 'AMEX'),
    );
    // This network has a code of four digits. With three the button would be disabled for that
    // reason alone, and the test would prove nothing about support.
    if (number.startsWith('37')) await type('textInput-CVV', '1234');
    await screen.findByText(reason);
    expect(payButton()).toBeDisabled();
  });

  // A failed connection leaves the card unchecked rather than invalid. The working `fetch` has to
  // be back before `tellNews`, because the news is what sets off the second look-up.
  test('without a connection is not called invalid, and is checked again once there is one', async () => {
    globalThis.fetch = async () => {
      throw new TypeError('Network request failed');
    };
    await fillIn('5200001111111111');
    await screen.findByText('This card could not be checked.');
    expect(screen.queryByText('Invalid Card number')).toBeNull();
    globalThis.fetch = send;
    tellNews();
    await waitFor(() => expect(payButton()).toBeEnabled());
    screen.getByText('SUBMIT AND PAY ₹600');
  });

  // Two look-ups overlap here, and the answer to the older one arrives last. If it were still
  // heard, it would mark the good number as invalid and disable the button.
  test('is judged by the digits that stand there, not by those before', async () => {
    let answerLate = () => {};
    globalThis.fetch = async (request, init) => {
      const answer = await send(request, init);
      // The answer is already fetched but held until `answerLate` is called, after the second
      // number has been accepted.
      if (String(request).includes('999999')) await new Promise<void>((resolve) => (answerLate = resolve));
      return answer;
    };
    await fillIn('9999991111111111');
    await type('textInput-Card Number', '5200001111111111');
    await waitFor(() => expect(payButton()).toBeEnabled());
    answerLate();
    // What is asked later is answered later.
    await act(() => payment.askOffers());
    expect(payButton()).toBeEnabled();
  });
});
